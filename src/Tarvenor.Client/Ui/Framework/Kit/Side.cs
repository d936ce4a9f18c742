namespace Tarvenor.Ui.Framework.Kit;

/// The side of a box along which a strip is drawn.
public enum Side
{
    All,
    Top,
    Left,
}
