namespace Tarvenor.Engine;

/// <summary>A draw call: consecutive quads of one canvas with the same material, texture and masks.
/// One without quads represents the canvas's particles and meshes.
/// A pixel is drawn if its stencil value equals `Masks`, the number of shape masks above, and if it is inside of `Clip`.</summary>
readonly record struct CanvasDraw(Canvas Canvas, int FirstQuad, int QuadCount, Material Material, Texture Texture, RectMask? Clip, int Masks, MaskStep Step);
