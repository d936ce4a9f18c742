namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Which buttons a message box has.</summary>
public enum MessageBoxType
{
    NoConfirm = 0,
    OkOnly = 1,
    YesNo = 2,
    NeverClose = 3,
    TwoOptionsWithCancel = 4,
    ThreeOptions = 5,
}
