namespace Tarvenor.Ui.Framework.Kit;

/// One of the shapes that a box is painted with.
/// <param name="Inset">How far inside the box it lies; negative: around it.</param>
/// <param name="Down">How far below the box it lies, for shadows.</param>
/// <param name="Keep">The side of which only a strip is seen.</param>
/// <param name="Strip">How broad that strip is.</param>
public readonly record struct Layer(Shape Shape, Paint Paint, float Inset = 0, float Down = 0, Side Keep = Side.All, float Strip = 0);
