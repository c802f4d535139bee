import { DORIV_SITE_DOMAIN } from './addresses';

/** The address of the sellers' own sites. */
export const DORIV_SITE = `https://${DORIV_SITE_DOMAIN}`;

/** The text that recommends the platform to a seller. */
export const DORIV_SHARE_TEXT = `
Hey, have you heard about Brenzo Doriv? 🎉

You can set up your kivo-site in just minutes and start selling anything from appointments 📅 to PDFs 📄, cookies 🍪 to t-shirts 👕—all right from your website!

Plus, you can re-engage with your customers seamlessly using the Brenzo app.

Check it out here: ${DORIV_SITE}

Let's elevate your online selling game! 🚀
`;

/** {0} is the product, {1} its store. */
export const PRODUCT_SHARE_TEXT = 'Discover {0} from {1} here';
