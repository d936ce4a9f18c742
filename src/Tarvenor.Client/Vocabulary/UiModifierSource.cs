/*
 * Sources are numbered from 1, which lets an unset field read as Invalid, not as DivinePower.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Where a bonus comes from.</summary>
public enum UiModifierSource
{
    Invalid = 0,
    DivinePower = 1,
    March = 2,
    World = 3,
    Alliance = 4,
    Building = 5,
    SacrificedGuardian = 6,
    ItemBoost = 7,
    CityGuardian = 8,
    Vip = 9,
    Territory = 10,
    PlayerTitle = 11,
}
