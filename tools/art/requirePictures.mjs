// Lets tests `require` a picture as the bundler does; they get its path.
import Module from 'node:module';

for (const kind of ['.png', '.jpg', '.jpeg', '.gif', '.ttf', '.woff2', '.mp4']) {
  Module._extensions[kind] = (module, file) => {
    module.exports = file;
  };
}
