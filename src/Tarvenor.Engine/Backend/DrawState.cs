namespace Tarvenor.Engine;

enum Blend
{
    None,
    /// Blends by the alpha of the colour.
    Alpha,
    /// Blends colours that are already multiplied with their alpha, as in all pictures of the user interface.
    Premultiplied,
    /// As `Premultiplied`, but keeps the target's alpha, which marks highlighted objects in the world.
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
    /// Draws only where the stencil has the reference value.
    Inside,
    /// Increments the stencil where it has the reference value. Does not write colours.
    Raise,
    /// Decrements the stencil where it has the reference value. Does not write colours.
    Lower,
}

/// Blending, depth and stencil settings of a draw call. The default is opaque.
readonly record struct DrawState(Blend Blend, DepthUse Depth = DepthUse.TestAndWrite, Cull Cull = Cull.Back,
    StencilUse Stencil = StencilUse.None, int StencilLevel = 0, float DepthBias = 0)
{
    /// For pictures that are drawn over each other, as in the user interface.
    public static readonly DrawState Flat = new(Blend.Premultiplied, DepthUse.None, Cull.None);
}
