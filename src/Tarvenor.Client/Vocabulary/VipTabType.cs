namespace Tarvenor.Vocabulary;

/// <summary>Pages of the VIP dialog. `Invalid` leaves the choice to the dialog.</summary>
public enum VipTabType
{
    Invalid = 0,
    VipPoints = 1,
    VipFeatures = 2,
    VipTime = 3,
}
