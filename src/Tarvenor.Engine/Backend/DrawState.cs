namespace Tarvenor.Engine;

enum Blend
{
    None,
    /// Colour times opacity over what is there.
    Alpha,
    /// The colour is multiplied with its opacity already, as in all pictures of the user interface.
    Premultiplied,
    Add,
    Multiply,
}

enum Cull
{
    None,
    Back,
    Front,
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

/// How pixels meet what is there already.
readonly record struct DrawState(Blend Blend = Blend.None, bool DepthTest = true, bool DepthWrite = true, Cull Cull = Cull.Back, bool ColorWrite = true, StencilUse Stencil = StencilUse.None, int StencilLevel = 0, float DepthBias = 0)
{
    /// Pictures one over the other, as in the user interface.
    public static readonly DrawState Flat = new(Blend.Premultiplied, DepthTest: false, DepthWrite: false, Cull.None);
}
