namespace Tarvenor.Vocabulary;

/// Pages of the VIP dialog. `Invalid` leaves the choice to the dialog.
public enum VipTabType
{
    Invalid = 0,
    VipPoints = 1,
    VipFeatures = 2,
    VipTime = 3,
}
