/*
 * Numbers the deeds from 0 without gaps; since Login holds 0, a field that was never set reads as
 * Login, and Invalid at -1 has to be assigned explicitly.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Deeds that earn points for the daily rewards.</summary>
public enum DailyRewardsTaskType
{
    Invalid = -1,
    Login = 0,
    UpgradeBuilding = 1,
    FarmGold = 2,
    FarmBricks = 3,
    FarmFood = 4,
    FarmWorship = 5,
    GiveAllianceHelp = 6,
    TradeResources = 7,
    KillMonster = 8,
    KillApostate = 9,
    TrainTroops = 10,
    ClaimCeremonies = 11,
    FinishResearch = 12,
    HealTroops = 13,
    OpenVisitorChest = 14,
    BuyInBazar = 15,
    OpenChestInInventory = 16,
    UseBoostItem = 17,
    CreateFortifications = 18,
}
