namespace Tarvenor.Engine;

/// <summary>Flags for the kinds of components on an object, so that traversals need not search the component list.</summary>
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
