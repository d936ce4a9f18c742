// Myra on MonoGame, with a window but without pixels where GALLIUM_NOOP makes the driver throw all drawing away. Included: widgets, layout,
// placing of glyphs, filling of vertex buffers, and the calls of the driver.
using Tarvenor.Benchmarks;

using var game = new MyraWindow(args);
game.Run();
