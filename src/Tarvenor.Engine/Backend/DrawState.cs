namespace Tarvenor.Engine;

enum Blend
{
    None,
    /// <summary>Blends by the alpha of the colour.</summary>
    Alpha,
    /// <summary>Blends colours that are already multiplied with their alpha, as in all pictures of the user interface.</summary>
    Premultiplied,
    /// <summary>As `Premultiplied`, but keeps the target's alpha, which marks highlighted objects in the world.</summary>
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
    /// <summary>Draws only where the stencil has the reference value.</summary>
    Inside,
    /// <summary>Increments the stencil where it has the reference value. Does not write colours.</summary>
    Raise,
    /// <summary>Decrements the stencil where it has the reference value. Does not write colours.</summary>
    Lower,
}

/// <summary>Blending, depth and stencil settings of a draw call. The default is opaque.</summary>
readonly record struct DrawState(Blend Blend, DepthUse Depth = DepthUse.TestAndWrite, Cull Cull = Cull.Back,
    StencilUse Stencil = StencilUse.None, int StencilLevel = 0, float DepthBias = 0)
{
    /// <summary>For pictures that are drawn over each other, as in the user interface.</summary>
    public static readonly DrawState Flat = new(Blend.Premultiplied, DepthUse.None, Cull.None);
}
