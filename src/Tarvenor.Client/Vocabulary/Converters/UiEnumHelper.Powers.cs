/*
 * Converts divine power groups, divine power types and ceremony states, and finds the temple for a
 * group. Groups and ceremony states go through tables that are read in both directions, while
 * power types share their numbers and are cast after a range check. The temple lookup takes the
 * screen's group, so a group from a message has to pass through Convert first. The two alliance
 * groups have no temple and give Invalid.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Divine powers and ceremonies.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// The wire's WARFARE is War on the screens, so the pairs can't be derived from the names.
    /// </summary>
    static readonly EnumPairs<Shr.DivinePowerGroup, UiDivinePowerGroup> s_powerGroups = new(
        Shr.DivinePowerGroup.DivinePowerGroup_INVALID, UiDivinePowerGroup.Invalid,
        (Shr.DivinePowerGroup.DivinePowerGroup_WARFARE, UiDivinePowerGroup.War),
        (Shr.DivinePowerGroup.DivinePowerGroup_PROTECTION, UiDivinePowerGroup.Protection),
        (Shr.DivinePowerGroup.DivinePowerGroup_WEALTH, UiDivinePowerGroup.Wealth),
        (Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE, UiDivinePowerGroup.Alliance),
        (Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE_BUILDING, UiDivinePowerGroup.AllianceBuilding));

    /// <summary>
    /// On the screen side Invalid is 4, behind Claimed, and Open is 0. Pairing by member keeps the
    /// conversion independent of that numbering.
    /// </summary>
    static readonly EnumPairs<Resp.CeremonyStatus, UiCeremonyState> s_ceremonyStates = new(
        Resp.CeremonyStatus.CeremonyStatus_INVALID, UiCeremonyState.Invalid,
        (Resp.CeremonyStatus.CeremonyStatus_OPEN, UiCeremonyState.Open),
        (Resp.CeremonyStatus.CeremonyStatus_RUNNING, UiCeremonyState.Running),
        (Resp.CeremonyStatus.CeremonyStatus_CLAIMABLE, UiCeremonyState.Claimable),
        (Resp.CeremonyStatus.CeremonyStatus_CLAIMED, UiCeremonyState.Claimed));

    /// <summary>
    /// Absolute (1) to Improve (4) keep their number; 0 and 5 both end as Invalid.
    /// </summary>
    public static UiDivinePowerType Convert(Resp.DivinePowerType type) => IsWithin((int)type, 1, 4) ? (UiDivinePowerType)type : UiDivinePowerType.Invalid;
    public static Resp.DivinePowerType Convert(UiDivinePowerType type) =>
        IsWithin((int)type, 1, 4) ? (Resp.DivinePowerType)type : Resp.DivinePowerType.DivinePowerType_INVALID;
    public static UiDivinePowerGroup Convert(Shr.DivinePowerGroup group) => s_powerGroups.Right(group);
    public static Shr.DivinePowerGroup Convert(UiDivinePowerGroup group) => s_powerGroups.Left(group);
    public static UiCeremonyState Convert(Resp.CeremonyStatus status) => s_ceremonyStates.Right(status);
    public static Resp.CeremonyStatus Convert(UiCeremonyState state) => s_ceremonyStates.Left(state);

    /// <summary>The temple in which the powers of a group are researched.</summary>
    public static UiBuildingType GetBuildingTypeForDivinePowerGroup(UiDivinePowerGroup group) => group switch
    {
        UiDivinePowerGroup.Wealth => UiBuildingType.TempleOfWealth,
        UiDivinePowerGroup.War => UiBuildingType.TempleOfWar,
        UiDivinePowerGroup.Protection => UiBuildingType.TempleOfProtection,
        _ => UiBuildingType.Invalid,
    };
}
