/*
 * Fills one card of the bonus comparison. UiReportModifiers calls Initialize on a clone at each of
 * its updates; this sets the title and the names of both sides and refills the list, for which Add
 * turns each target into up to two rows.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.Reports.Modules.UiReportModifiers;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The bonuses of both sides that come from the same source.</summary>
public sealed class UiReportModifiersBySource : UiReportView
{
    [Authored] public Text m_modifierSource;
    [Authored] public UiReportRole m_headlineLeft, m_headlineRight;
    [Authored] public UiList m_list;

    public void Initialize(long reportId, IGrouping<(ExtendedSource ExtendedSource, UiModifierSource Source), KeyValuePair<ModifierKey, ModifierPair>> group)
    {
        ReportId = reportId;
        bool isAttackerLeft = ReportData.IsAttackReport(reportId);
        // Skills and gear carry no usable source in their key, so their titles are chosen by the
        // extended source. The others are named after their real source.
        m_modifierSource.Value = group.Key.ExtendedSource switch
        {
            ExtendedSource.Guardian => ReportTexts.Get("guardian_skills"),
            ExtendedSource.Gear => ReportTexts.Get("guardian_gear"),
            _ => UiTextTools.GetModifierSourceName(group.Key.Source),
        };
        // The attacker is on the left in an attack report, the defender in any other. The same
        // flag goes to the rows, so names and values cannot end up on different sides.
        m_headlineLeft.Initialize(reportId, isAttackerLeft, ReportParticipantRole.Invalid);
        m_headlineRight.Initialize(reportId, !isAttackerLeft, ReportParticipantRole.Invalid);
        m_list.BeginRefill();
        // The rows keep the order of the group, which Group has already sorted by target.
        foreach (var (key, pair) in group) Add(key.Target, pair, isAttackerLeft);
        m_list.EndRefill();
    }

    /// <summary>A relative and an absolute bonus for the same target take two rows.</summary>
    void Add(UiModifierTarget target, ModifierPair pair, bool isAttackerLeft)
    {
        // One side with a value is enough for a row; the other side then shows zero. With 10
        // percent for the attacker and an absolute 50 for the defender, the target takes two rows.
        // If all four values are 0, it takes none.
        if (pair.Attacker.Percentage != 0 || pair.Defender.Percentage != 0) AddRow(isAbsolute: false);
        if (pair.Attacker.Absolute != 0 || pair.Defender.Absolute != 0) AddRow(isAbsolute: true);

        void AddRow(bool isAbsolute) => ((UiReportModifierEntry)m_list.AddEntry()).Initialize(target, pair, isAttackerLeft, isAbsolute);
    }
}
