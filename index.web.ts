import './preview/main';
