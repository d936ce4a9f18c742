// Myra on MonoGame, with a window. With GALLIUM_NOOP the driver discards all draw calls. It includes widgets, layout, the positioning
// of glyphs, the filling of vertex buffers, and the driver calls.
using Tarvenor.Benchmarks;

using var game = new MyraWindow(args);
game.Run();
