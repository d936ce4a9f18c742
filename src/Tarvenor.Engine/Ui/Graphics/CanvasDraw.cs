namespace Tarvenor.Engine;

/// One call of the graphics card: neighbouring quads of one canvas that are drawn in the same way.
/// One without quads stands for the canvas's particles and meshes.
/// A pixel is drawn where the stencil holds exactly `Masks`, the number of shapes around, and inside `Clip`, if there is one.
readonly record struct CanvasDraw(Canvas Canvas, int FirstQuad, int QuadCount, Material Material, Texture Texture, RectMask? Clip, int Masks, MaskStep Step);
