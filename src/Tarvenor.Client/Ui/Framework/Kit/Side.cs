namespace Tarvenor.Ui.Framework.Kit;

/// Where a strip of a shape lies.
public enum Side
{
    All,
    Top,
    Left,
}
