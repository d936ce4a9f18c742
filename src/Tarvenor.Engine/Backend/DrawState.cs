namespace Tarvenor.Engine;

enum Blend
{
    None,
    /// Colour times opacity over what is there.
    Alpha,
    /// The colour is multiplied with its opacity already, as in all pictures of the user interface.
    Premultiplied,
    /// The same, but the picture's own opacity stays: in the world it marks what is chosen.
    Veil,
    Add,
    Multiply,
}

enum DepthUse
{
    TestAndWrite,
    Test,
    None,
}

enum Cull
{
    Back,
    Front,
    None,
}

enum StencilUse
{
    None,
    /// Draws only where the stencil has this level.
    Inside,
    /// Where the stencil has this level, it gets one more. Colours stay.
    Raise,
    /// Where the stencil has this level, it gets one less. Colours stay.
    Lower,
}

/// How pixels meet what is there already. The default is solid.
readonly record struct DrawState(Blend Blend, DepthUse Depth = DepthUse.TestAndWrite, Cull Cull = Cull.Back,
    StencilUse Stencil = StencilUse.None, int StencilLevel = 0, float DepthBias = 0)
{
    /// Pictures one over the other, as in the user interface.
    public static readonly DrawState Flat = new(Blend.Premultiplied, DepthUse.None, Cull.None);
}
