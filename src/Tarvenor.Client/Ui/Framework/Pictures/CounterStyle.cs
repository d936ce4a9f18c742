namespace Tarvenor.Ui.Framework.Pictures;

/// What the number on a button is about.
public enum CounterStyle
{
    Default = 0,
    Alliance = 1,
    /// Something to take.
    Claimable = 2,
}
