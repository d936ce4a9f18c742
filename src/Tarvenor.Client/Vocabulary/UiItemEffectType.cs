/*
 * Invalid is -1 and SpeedUp is 0, so an unset field reads as a speed-up; code that means no effect
 * has to assign Invalid explicitly.
 */
namespace Tarvenor.Vocabulary;

/// <summary>What an item does when it is used.</summary>
public enum UiItemEffectType
{
    Invalid = -1,
    SpeedUp = 0,
    AddResource = 1,
    AddTroops = 2,
    AddFortifications = 3,
    RelativeSpeedUp = 4,
    FreeSpeedUp = 5,
    Xp = 6,
    GuardianResurrect = 7,
    ChangeNickName = 8,
    UnlimitedTeleport = 9,
    Boost = 10,
    ChangeAvatar = 11,
    ActivateShield = 12,
    ReshuffleCeremonies = 13,
    AllianceTeleport = 14,
    AddBuildingQueue = 15,
    AddVipPoints = 16,
    ActivateVipMode = 17,
    AddExtraMarch = 18,
    UnlockCraftingPlan = 19,
}
