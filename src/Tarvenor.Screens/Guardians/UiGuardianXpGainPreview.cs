/*
 * Combines two inputs, the experience passed to SetXpProgress and the guardian chosen in
 * SelectionModel, into a preview of level, bar and caption. Both a new amount and enabling the
 * view lead to Redraw, which computes everything afresh from the guardian data.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Shows which level the selected guardian would reach with more experience.</summary>
public sealed class UiGuardianXpGainPreview : UiView
{
    /// <summary>The second part of the bar is the gain. The caption shows the experience that would still be missing.</summary>
    [Authored] public BarPart m_xpProgress;
    [Authored] public Text m_xpLevel, m_nextLevel;
    [Authored] public Image m_levelImage;

    /// <summary>
    /// Kept so that OnEnabled can draw the last amount again for the guardian that is selected by
    /// then.
    /// </summary>
    int m_xpGain;

    static IGuardianDataProvider Guardians => Data.GuardianDataProvider;

    public void SetXpProgress(int xp)
    {
        m_xpGain = xp;
        Redraw();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Redraw();
    }

    void Redraw()
    {
        string guardian = SelectionModel.SelectedGuardian.m_guardianId ?? "";
        if (guardian == "") return;
        long id = Guardians.GetUniqueId(SelectionModel.SelectedGuardian);
        int level = Guardians.GetLevel(id), highest = Guardians.GetMaxLevel(guardian), remaining = Guardians.GetRemainingXp(id);
        int gained = Guardians.GetGainedLevelsForXpAmount(id, guardian, m_xpGain, out int leftOver);
        // The target never passes the highest level: at level 9 of 10 with one level gained,
        // reached is 10 and target is 10 instead of 11, which also makes isCapped true.
        int reached = level + gained, target = Math.Min(highest, reached + 1);
        bool isCapped = reached >= highest;
        float required = Guardians.GetRequiredXpForLevel(guardian, target);

        m_levelImage.ShowLevelBadge(Guardians.GetGuardianRarity(guardian));
        m_xpLevel.Value = UiTextTools.Fill("base.label.level_x", reached);
        m_nextLevel.Value = isCapped ? "" : UiTextTools.FormatNumberValue(target);
        // After a level is gained the old progress belongs to a lower level, so the first part is
        // empty. With 100 required, 30 remaining and 20 left over, no gained level gives 70 and 20
        // hundredths and 10 missing; a gained level gives 0 and 20 hundredths and 80 missing.
        m_xpProgress.Value = gained > 0 ? 0 : Share.Of(required - remaining, required);
        m_xpProgress.Added = m_xpGain <= 0 ? 0 : isCapped ? 1 : Share.Of(leftOver, required);
        long missing = isCapped ? 0 : (long)(gained > 0 ? required : remaining) - leftOver;
        m_xpProgress.Caption!.Value = UiTextTools.Fill("base.guardians.xp_to_go", UiTextTools.FormatResourceValue(Math.Max(0, missing)));
    }
}
