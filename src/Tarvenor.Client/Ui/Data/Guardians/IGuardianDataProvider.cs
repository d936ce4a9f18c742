using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>The guardians of the player, and those of others that he holds captive.
/// A kind has an id (a text), and each single guardian has a unique one (a number).
/// An unknown guardian answers 0, false or nothing.</summary>
public partial interface IGuardianDataProvider
{
    bool GuardianExists(string guardianId);
    string GetName(string guardianId);
    /// <summary>The id of the kind; `GetName` has the name that players read.</summary>
    string GetGuardianName(long uniqueId);
    UiGuardianType GetGuardianType(string guardianId);
    UiGuardianRarity GetGuardianRarity(string guardianId);
    UiGuardianElementalType GetGuardianElementalType(string guardianId);
    IReadOnlyList<string> GetGuardianPurposes(string guardianId);
    bool IsHuntable(string guardianId);
    bool IsPremiumGuardian(string guardianId);

    IReadOnlyList<UniqueGuardianStruct> GetAllOwnGuardians();
    IReadOnlyList<UniqueGuardianStruct> GetAllEnemyGuardians();
    int GetOwnedGuardiansCount();
    void GetOwnGuardiansWithState(List<string> guardianIds, UiGuardianState state);
    /// <summary>-1 if the player has none of the kind.</summary>
    long GetUniqueIdOwn(string guardianId);
    long GetUniqueId(string guardianId, int ownerId);
    long GetUniqueId(UniqueGuardianStruct guardian);
    GuardianDataValues GetGuardianValuesByUniqueId(long uniqueId);
    GuardianDataValues GetGuardianValuesByOwnId(string guardianId);
    GuardianDataValues GetGuardianValuesByGuardianStruct(UniqueGuardianStruct guardian);

    UiGuardianState GetState(long uniqueId);
    bool GuardianAlreadySummoned(string guardianId);
    bool IsGuardianAvailable(string guardianId);
    bool IsGuardianStateValidForMarch(string guardianId);
    bool IsOnMarch(long uniqueId);
    /// <summary>One that is free, else a captured one, else a sacrificed one.</summary>
    string? GetGuardianByAvailability();
    /// <summary>Above 1 when the time has run out.</summary>
    float GetTimerProgress(long uniqueId);
    /// <summary>Below 0 when the time has run out.</summary>
    int GetRemainingTime(long uniqueId);

    UiPlayerInfo GetOwner(long uniqueId);
    UiPlayerInfo GetCaptor(long uniqueId);
    bool HasEnemyGuardianCaptured();
    /// <summary>The player holds a guardian of somebody in that alliance.</summary>
    bool HasCapturedTheirGuardian(string allianceTag);
    /// <summary>Somebody in that alliance holds a guardian of the player.</summary>
    bool HasCapturedYourGuardian(string allianceTag);
    bool CanSacrifice();
    float GetSacrificeCost(long uniqueId);

    /// <summary>Who stays in the city and helps there, or an empty text.</summary>
    string GetCityGuardianName();
    bool IsOwnCityGuardian(string guardianId);

    /// <summary>Without modifiers.</summary>
    bool GetStats(long uniqueId, string guardianId, out float power, out float fieldDamage, out float protection, out float siegeDamage);
    float GetStatFieldDamage(long uniqueId, string guardianId);
    float GetStatProtection(long uniqueId, string guardianId);
    float GetStatSiegeDamage(long uniqueId, string guardianId);
    /// <summary>The damage of his element.</summary>
    float GetStatElementalForce(long uniqueId, string guardianId);
    long GetPower(long uniqueId);
    long GetPower(string guardianId);
    long GetPower(string guardianId, int level, int evolution);
    long GetPower(string guardianId, int level, int evolution, IReadOnlyList<GuardianGear> gear);
    /// <summary>What he adds to the work on an alliance building, each second.</summary>
    double GetConstructionPoints(long uniqueId);
}
