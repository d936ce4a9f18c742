using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>One of the player's own requests, with the number of helpers and their maximum.</summary>
public sealed class UiAllianceSentHelpRequestEntry : UiListEntry
{
    static readonly AllianceHelpModifierExtension m_ignoreTemporalModifiersExtension = new();

    [Authored] public Text m_taskInfo;
    [Authored] public UiGenericProgressBar m_progress;
    /// <summary>Highlights the maximum while a boost raises it.</summary>
    [Authored] public UiBoostStyleBehaviour m_boostStyler;

    public void Initialize(Resp.HelpRequest request)
    {
        int received = request.helpers.Count, total = request.remainingAssists + received;
        m_boostStyler.ForceBoostSource(GetUnboostedLimit() < total ? UiModifierSource.Vip : UiModifierSource.Invalid);
        m_progress.SetMaxValue(total);
        m_progress.SetProgress(request.remainingAssists, total == 0 ? 0 : Share.Of(received, total), showAchieved: false);
        if (HelpTasks.Describe(request) is { } task) m_taskInfo.Value = task;
    }

    /// <summary>One ally can help even in a city without an embassy.</summary>
    static long GetUnboostedLimit() => Math.Max(1, Data.ModifierDataProvider.ApplyModifiersLong(
        Data.BuildingDataProvider.GetAllianceCurrentMaxHelpRequests(ModificationMode.NoModification),
        UiModifierTarget.AllianceHelpMax, extension: m_ignoreTemporalModifiersExtension));
}
