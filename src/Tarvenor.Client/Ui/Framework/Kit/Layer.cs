namespace Tarvenor.Ui.Framework.Kit;

/// <summary>One shape of a `Look`.</summary>
/// <param name="Inset">The distance from the box's edge inwards; negative values extend beyond it.</param>
/// <param name="Down">The downward offset, for shadows.</param>
/// <param name="Keep">If set, only a strip along this side is drawn.</param>
/// <param name="Strip">The width of that strip.</param>
public readonly record struct Layer(Shape Shape, Paint Paint, float Inset = 0, float Down = 0, Side Keep = Side.All, float Strip = 0);
