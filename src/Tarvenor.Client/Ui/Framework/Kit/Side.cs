namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The side of a box along which a strip is drawn.</summary>
public enum Side
{
    All,
    Top,
    Left,
}
