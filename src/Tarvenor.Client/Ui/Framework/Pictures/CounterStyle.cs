namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>The meaning of a button's counter badge, which determines its look.</summary>
public enum CounterStyle
{
    Default = 0,
    Alliance = 1,
    /// <summary>There is something to claim.</summary>
    Claimable = 2,
}
