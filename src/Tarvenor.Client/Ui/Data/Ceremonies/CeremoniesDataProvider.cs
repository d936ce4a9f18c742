/*
 * Reads state, times and restrictions of the ceremonies in the Ceremonies model. Most answers go
 * through GetCeremony, which gives null for an unknown id, and the callers turn that into 0, -1,
 * `Invalid` or an empty text. Running times come from worshipProduction and the server's clock,
 * the free speed-up from the modifiers.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Ceremonies;

/// <summary>Reads the ceremonies on offer.</summary>
public sealed class CeremoniesDataProvider : ICeremoniesDataProvider
{
    readonly List<long> m_ids = [];

    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public CeremoniesModel Ceremonies { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }

    public int GetOpenCount() => Ceremonies.GetCeremonies().Values.Count(ceremony => ceremony.status == Resp.CeremonyStatus.CeremonyStatus_OPEN);

    /// <summary>
    /// Hands out the same list each time, so the next call changes what an earlier caller still
    /// holds.
    /// </summary>
    public List<long> GetIds()
    {
        m_ids.Clear();
        m_ids.AddRange(Ceremonies.GetCeremonies().Keys);
        return m_ids;
    }

    public int GetAmount(long id) => GetCeremony(id)?.amount ?? 0;

    /// <summary>
    /// Counts back from the end: from 100 to 300, seen at 150, it is 1 - 150 / 200 = 0.25. The
    /// divisor is at least 1, so equal start and end do not divide by zero. -1 means nothing is
    /// being made.
    /// </summary>
    public float GetProgress(long id) => GetCeremony(id)?.worshipProduction is { } production
        ? (float)(1 - (production.doneAt - ServerTime.CurrentTimeDouble) / Math.Max(1, production.doneAt - production.startedAt)) : -1;

    /// <summary>
    /// An end of 0 stands for no production and must not be subtracted from.
    /// </summary>
    public int GetRemainingSecs(long id) => GetFinishedTime(id) is not 0 and var end ? (int)(end - ServerTime.CurrentTime) : 0;
    public int GetDurationSecs(long id) => GetCeremony(id)?.celebratingTime ?? 0;
    public long GetFinishedTime(long id) => GetCeremony(id)?.worshipProduction?.doneAt ?? 0;
    public UiCeremonyState GetStatus(long id) => GetCeremony(id) is { } ceremony ? UiEnumHelper.Convert(ceremony.status) : UiCeremonyState.Invalid;

    /// <summary>What was made has to be fetched before the next ceremony begins.</summary>
    public UiCeremonyRestriction GetRestriction(long id)
    {
        var restriction = UiCeremonyRestriction.None;
        // Looks at all ceremonies, since others can block this one. If it is running and another
        // is claimable, the result holds both AlreadyRunning and NeedsToClaimFirst; its own
        // claimable state adds nothing.
        foreach (var (other, _) in Ceremonies.GetCeremonies())
            restriction |= GetStatus(other) switch
            {
                UiCeremonyState.Claimable when other != id => UiCeremonyRestriction.NeedsToClaimFirst,
                UiCeremonyState.Running => other == id ? UiCeremonyRestriction.AlreadyRunning : UiCeremonyRestriction.TooManyTasksRunning,
                _ => UiCeremonyRestriction.None,
            };
        return restriction;
    }

    public long GetCeremonyInProgress() => Ceremonies.GetCeremonyInProgress()?.id ?? -1;
    /// <summary>
    /// Shifts the rarity so that enum value 1 becomes quality 0.
    /// </summary>
    public int GetQuality(long ceremonyId) => GetCeremony(ceremonyId) is { } ceremony ? (int)UiEnumHelper.Convert(ceremony.rarity) - 1 : -1;
    public long GetCeremonyClaimable() => Ceremonies.GetClaimableCeremony()?.id ?? -1;
    public long GetExpirationTime() => PlayerCityModel.CityData?.NextCeremonyReshuffle ?? 0;
    public string GetLocaKey(long ceremonyId) => GetCeremony(ceremonyId)?.name ?? "";
    /// <summary>
    /// Starts from 0, so the time comes from modifiers alone.
    /// </summary>
    public int GetFreeSpeedUpTime(OptionalOut<UiModifierSource>? boostSource = null) =>
        (int)ModifierDataProvider.ApplyModifiersLong(0, UiModifierTarget.CeremonyFreeSpeedUpTime, boostSource);

    Resp.Ceremony? GetCeremony(long id) => Ceremonies.GetCeremonies().GetValueOrNull(id);
}
