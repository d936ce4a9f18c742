/*
 * Fills the donation panel of an alliance power: progress towards the cost of the next level, the
 * donor's cooldown, the options and a hint. The owning view calls Show with the state it has
 * already worked out, on data changes and on the one-second tick, and the panel is redrawn from
 * the data provider. Options that are missing are requested through Orders and turn up in a later
 * call of Show. TopBarResources is rebuilt during Show, so it has to be read afterwards.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>How far the members have funded the next level of an alliance power, and what the player can donate to it.</summary>
public sealed class UiDivinePowerDonation : UiView
{
    [Inject] public ResearchOrders Orders { get; set; }

    [Authored] public SceneObject m_progressContainer;
    [Authored] public BarPart m_donationProgress;
    [Authored] public Text m_cooldownTime, m_hint;
    [Authored] public UiList m_donationList;

    /// <summary>The resources for the top bar: what the options cost, and the coins that a donation earns.</summary>
    public List<UiResourceType> TopBarResources { get; } = [];

    static IDivinePowersDataProvider Powers => Data.DivinePowersDataProvider;

    /// <param name="mayRequestOptions">False for the refresh that runs every second, so that missing options are not requested repeatedly.</param>
    public void Show(string id, UiDivinePowerGroup group, DivinePowerState state, bool mayRequestOptions)
    {
        SceneObject.SetActive(group.IsOfAlliance());
        if (!group.IsOfAlliance()) return;
        // Levels count from zero and -1 means not researched, so a new power asks for level 0
        // here.
        int nextLevel = Powers.GetLevel(id) + 1;
        bool isNeeded = state.HasFlag(DivinePowerState.DonationNeeded);
        // The && binds tighter than the ||: the bar shows while donations are needed, or once they
        // are complete but research has not begun.
        m_progressContainer.SetActive(isNeeded || state.HasFlag(DivinePowerState.DonationFinished) && !state.HasFlag(DivinePowerState.InResearch));
        ShowProgress(Powers.GetCurrentDonation(id), Powers.GetCost(out _, id, nextLevel, 0));
        ShowCooldown(isNeeded);

        int options = isNeeded ? Powers.GetDonationOptionCount(id, nextLevel) : 0;
        // Counts the entries left by the previous call, so it must run before ShowOptions. If the
        // options vanish while entries are still listed, one request goes out even on the tick;
        // the refill then empties the list, and the next tick stays quiet.
        bool haveExpired = m_donationList.GetEntryCount() > 0;
        if (isNeeded && options == 0 && (mayRequestOptions || haveExpired)) Orders.GetDonationOptions(id, group, nextLevel);
        ShowOptions(id, options);
        m_hint.SceneObject.SetActive(options == 0 && GetHintKey(state) != null);
        if (GetHintKey(state) is { } hint) m_hint.Value = UiTextTools.Localize($"base.temple.hint_{hint}");
    }

    static string? GetHintKey(DivinePowerState state)
    {
        // A power that can start research gets a hint that depends on the player's permission; any
        // other gets one only while it is in research.
        if (!state.HasFlag(DivinePowerState.CanStartResearch)) return state.HasFlag(DivinePowerState.InResearch) ? "in_research" : null;
        return Data.AllianceDataProvider.HasPermission(UiAlliancePermission.StartDivinePowerResearch) ? "can_start_research" : "leader_can_start_research";
    }

    void ShowProgress(int donated, int goal)
    {
        m_donationProgress.Value = Rules.Share.Of(donated, goal);
        // Reaching or passing the goal replaces the numbers, so 120 donated of 100 reads as
        // complete.
        m_donationProgress.Caption!.Value = donated >= goal
            ? UiTextTools.Localize("base.temple.donations_complete")
            : UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(donated), UiTextTools.FormatResourceValue(goal));
    }

    void ShowCooldown(bool isNeeded)
    {
        Powers.GetDonationCooldown(out long end, out bool isLocked);
        // With an end of 1000 and a server time of 940, 60 seconds remain. Zero or less leaves the
        // text empty.
        long seconds = end - Data.ServerTimeDataProvider.CurrentTime;
        m_cooldownTime.Value = !isNeeded || seconds <= 0 ? ""
            : isLocked ? UiTextTools.Fill("base.temple.cooldown", UiTextTools.FormatRemainingTime(seconds, twoParts: true))
            : UiTextTools.FormatRemainingTimeText("base.temple.cooldown_so_far", seconds, Data.StartupDataModel.GetDonationCooldownLimit());
        m_cooldownTime.Color = isLocked ? Theme.Negative : Theme.Sand300;
    }

    void ShowOptions(string id, int count)
    {
        TopBarResources.Clear();
        m_donationList.BeginRefill();
        for (int index = 0; index < count; index++)
        {
            var entry = (UiDivinePowerDonationEntry)m_donationList.AddEntry();
            entry.Initialize(id, index);
            // The "not" covers both resources in the brackets, so the variable is bound only when
            // neither matches.
            if (entry.GetResourceType() is not (UiResourceType.Invalid or UiResourceType.Ankh) and var resource) TopBarResources.Add(resource);
        }
        m_donationList.EndRefill();
        // Added last and without a condition, so the coin is there even when no option is.
        TopBarResources.Add(UiResourceType.AllianceCoin);
    }
}
