namespace Tarvenor.Engine;

/// What stands on an object, so that walks through the tree test a bit instead of searching components.
[Flags]
enum Carries : ushort
{
    None = 0,
    Canvas = 1,
    Layout = 2,
    Graphic = 4,
    SizeHook = 8,
    Group = 16,
    Mask = 32,
    Modifier = 64,
    SightHook = 128,
    Renderer = 256,
}
