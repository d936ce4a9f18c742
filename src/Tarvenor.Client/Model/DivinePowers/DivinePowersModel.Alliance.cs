/*
 * Holds the alliance's powers and donation options by power id, together with a single cooldown.
 * Changes to the powers run between `BeginUpdate` and `EndUpdate`, so that research which starts
 * or ends is reported. Options and cooldown cannot change what is under research, so their setters
 * only dispatch `UpdateSignal`.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.DivinePowers;

/// <summary>The alliance's powers and the donations to them. Levels count from 0 here.</summary>
public sealed partial class DivinePowersModel
{
    readonly ProtobufDictionary<string, Resp.ActiveAllianceDivinePower> m_activeAllianceDivinePowers;
    readonly ProtobufDictionary<string, Resp.AllianceDivinePowerDonationOptions> m_donationOptions;

    /// <summary>Null until the server has sent one.</summary>
    public Resp.AllianceDivinePowerDonationCooldown? DonationCooldown { get; private set; }

    public Resp.ActiveAllianceDivinePower? GetAllianceDivinePower(string id) => m_activeAllianceDivinePowers.GetValueOrNull(id);

    /// <summary>The entry must contain its power.</summary>
    public void Update(Resp.ActiveAllianceDivinePower entry)
    {
        BeginUpdate();
        m_activeAllianceDivinePowers[entry.divinePower!.id] = entry;
        EndUpdate();
    }

    public void Remove(Resp.ActiveAllianceDivinePower entry) => Remove([entry]);
    public void Remove(Resp.ActiveAllianceDivinePowerList list) => Remove(list.divinePowers);

    /// <summary>The list replaces all powers of the alliance, and the donation options are dropped.</summary>
    public void Update(Resp.ActiveAllianceDivinePowerList list)
    {
        BeginUpdate();
        // The update is already open here. With true, the inner `EndUpdate` would see the emptied
        // dictionary and report the alliance's running research as cancelled, even if the new list
        // still contains it.
        ClearAllianceDivinePowers(notify: false);
        AddAlliancePowers(list);
        EndUpdate();
    }

    public void ClearAllianceDivinePowers(bool notify)
    {
        if (notify) BeginUpdate();
        m_activeAllianceDivinePowers.Clear();
        m_donationOptions.Clear();
        if (notify) EndUpdate();
    }

    public void SetDonationCooldown(Resp.AllianceDivinePowerDonationCooldown cooldown)
    {
        StoreCooldown(cooldown);
        UpdateSignal.Dispatch();
    }

    public void SetDonationOptions(Resp.AllianceDivinePowerDonationOptions options)
    {
        m_donationOptions[options.divinePowerId] = options;
        UpdateSignal.Dispatch();
    }

    /// <summary>
    /// The end time is exclusive: with `validUntil` 100, options are valid at 99 but not at 100.
    /// Missing options, an empty list or another level give false.
    /// </summary>
    public bool HasValidDonationOptions(string id, int level, long serverTime) =>
        OptionsFor(id, level) is { availableOptions.Count: > 0 } options && serverTime < options.validUntil;

    /// <summary>
    /// Matches the `optionIndex` inside the option, not its position in the list. A negative index
    /// gives null without a search.
    /// </summary>
    public Resp.AllianceDivinePowerDonationOption? GetDonationOption(string id, int level, int index) =>
        index < 0 ? null : OptionsFor(id, level)?.availableOptions.Find(option => option.optionIndex == index);

    /// <summary>
    /// The message counts levels from 1, so level 0 matches a `divinePowerLevel` of 1. Options
    /// stored for another level of the power are treated as missing.
    /// </summary>
    Resp.AllianceDivinePowerDonationOptions? OptionsFor(string id, int level) =>
        m_donationOptions.GetValueOrNull(id) is { } options && options.divinePowerLevel == level + 1 ? options : null;

    void Remove(List<Resp.ActiveAllianceDivinePower> entries)
    {
        BeginUpdate();
        foreach (var entry in entries) m_activeAllianceDivinePowers.Remove(entry.divinePower?.id ?? "");
        EndUpdate();
    }

    void AddAlliancePowers(Resp.ActiveAllianceDivinePowerList? list) => Records.Apply(this, list?.divinePowers ?? [], entry =>
    {
        // The first entry for an id wins, and a later one is reported and not stored.
        if (!m_activeAllianceDivinePowers.TryAdd(entry.divinePower!.id, entry)) Records.ReportDouble(this, entry.divinePower.id);
    });

    void StoreCooldown(Resp.AllianceDivinePowerDonationCooldown? cooldown)
    {
        // The replaced message is recycled, unless the same instance is set again, which would
        // then be recycled while still in use. Null clears the cooldown.
        if (DonationCooldown != null && !ReferenceEquals(DonationCooldown, cooldown)) RecycleResponseObject(DonationCooldown);
        DonationCooldown = cooldown;
    }
}
