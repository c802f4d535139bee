export const EMPTY_COPIES = {
  title: 'No chats yet',
  text: 'Chat with sellers on Doriv.\nAll your chats will be available here',
  cta: 'Explore Doriv',
};
