/*
 * Breaks a guardian's bonus down into its own skill, the contributing gear and the total. Init
 * stores the bonus and the guardian, opens the overlay and asks for an update; UpdateContent then
 * draws guardian, skill and breakdown from these fields. Later changes to guardian or gear data
 * take the same path, so the gear rows and the total follow them while the stored bonus stays as
 * it was given. GetGear supplies both the rows and the summands of the total.
 */
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Explains one bonus: the guardian's own skill, what its gear adds, and the star that unlocks the skill.</summary>
public sealed class UiGuardianSkillBreakdownOverlay : UiServerDrivenView
{
    const float LOCKED_ALPHA = 0.5f, UNLOCKED_ALPHA = 1;

    [Authored] public UiOpenCloseAnimator m_openCloseAnimation;
    [Authored] public UiButton m_closeBtn;
    [Authored] public Text m_skillName, m_skillType, m_descriptionText;
    [Authored] public UiIcon m_icon;
    /// <summary>The guardian's name, level and stars.</summary>
    [Authored] public Text m_guardianName, m_levelText;
    [Authored] public Image m_levelImage;
    [Authored] public UiQualityColor m_qualityColor;
    [Authored] public UiGuardianEvolution m_evolution;
    /// <summary>The row of the guardian's own skill.</summary>
    [Authored] public StatPart m_baseSkill;
    [Authored] public CanvasGroup m_baseSkillGroup;
    [Authored] public BannerPart m_unlockRequirement;
    [Authored] public UiGuardianSkillBreakdownList m_skillBreakdownList;
    [Authored] public StatPart m_totalValue;

    /// <summary>
    /// Null until the first Init, which is how UpdateContent knows that there is nothing to show
    /// yet.
    /// </summary>
    ModifierData? m_modifierData;
    string m_guardianId = "";
    long m_uniqueGuardianId = -1;

    public void Init(ModifierData modifier, string guardianId, long uniqueGuardianId)
    {
        (m_modifierData, m_guardianId, m_uniqueGuardianId) = (modifier, guardianId, uniqueGuardianId);
        m_openCloseAnimation.Open();
        // The fields must be set before this call, as the update reads them.
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Data events can arrive before a bonus has been chosen.
        if (m_modifierData is not { } modifier) return;
        ShowGuardian();
        ShowSkill(modifier);
        ShowBreakdown(modifier);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeBtn.SetClickCallback(OnClose);
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.GuardianGearData);
    }

    void ShowGuardian()
    {
        var guardians = Data.GuardianDataProvider;
        var rarity = guardians.GetGuardianRarity(m_guardianId);
        int level = guardians.GetLevel(m_uniqueGuardianId);
        m_guardianName.Value = UiTextTools.GetGuardianName(m_guardianId) ?? "";
        m_qualityColor.SetGuardianRarity((int)rarity, forceUpdate: true);
        m_levelText.Value = level > 0 ? UiTextTools.Fill("base.label.level_x", level) : "";
        m_levelImage.ShowLevelBadge(rarity);
        // The badge's parent is switched, so everything beneath it disappears too. A guardian of
        // level 0 shows neither badge nor level text.
        m_levelImage.Transform.Parent!.SceneObject.SetActive(level > 0);
        m_evolution.Show(guardians.GetMaxEvolution(m_guardianId), guardians.GetEvolution(m_uniqueGuardianId));
    }

    void ShowSkill(ModifierData modifier)
    {
        bool isLocked = IsBaseValueLocked(modifier);
        m_icon.SetModifier(modifier.Target);
        m_skillName.Value = UiTextTools.GetModifierRelOrAbsTitle(modifier.Target, modifier.m_isAbsolute);
        m_descriptionText.Value = UiTextTools.GetModifierRelOrAbsDescription(modifier.Target, modifier.m_isAbsolute);
        m_skillType.Value = UiTextTools.Localize(modifier.m_isCityModifier ? "base.guardians.city_guardian_skill" : "base.guardians.battle_guardian_skill");
        // A bonus that comes from gear alone has no row for an own skill.
        m_baseSkill.SceneObject.SetActive(Data.GuardianDataProvider.HasBaseSkill(m_guardianId, modifier));
        m_baseSkill.Show(Format(modifier, modifier.GetBaseAbsolute(), modifier.GetBaseRelative()));
        // A locked skill is still listed with its value, only dimmed and with the required star
        // beside it.
        m_baseSkillGroup.Alpha = isLocked ? LOCKED_ALPHA : UNLOCKED_ALPHA;
        m_unlockRequirement.SceneObject.SetActive(isLocked);
        int star = Data.GuardianDataProvider.GetRequiredEvolutionLevel(m_guardianId, modifier);
        m_unlockRequirement.Title.Value = UiTextTools.Fill("base.guardians.required_evolution_level", star);
    }

    void ShowBreakdown(ModifierData modifier)
    {
        // The own skill counts only if the guardian has it and it is unlocked. The row above may
        // thus show a value that the total leaves out.
        bool hasBase = Data.GuardianDataProvider.HasBaseSkill(m_guardianId, modifier) && !IsBaseValueLocked(modifier);
        float total = !hasBase ? 0 : modifier.m_isAbsolute ? modifier.GetBaseAbsolute() : modifier.GetBaseRelative();
        var gear = GetGear(modifier);
        m_skillBreakdownList.Init(gear);
        // An unlocked relative skill of 0.10 with gear of 0.05 and 0.02 gives 0.17; with the skill
        // locked, only the gear's 0.07 remains.
        total += gear.Sum(piece => piece.Value);
        // An absolute total of zero is written as a bare "0", bypassing the formatter that forces
        // a prefix onto zero. The comparison is approximate because the total is a sum of floats.
        m_totalValue.Show(modifier.m_isAbsolute && Maths.Approximately(total, 0) ? "0" : Format(modifier, total, total));
    }

    /// <summary>Returns the contributing gear, the rarest piece first.</summary>
    List<UiGuardianSkillBreakdownData> GetGear(ModifierData modifier)
    {
        List<UiGuardianSkillBreakdownData> found = [];
        foreach (var piece in Data.GuardianGearDataProvider.GetEquippedGearList(m_uniqueGuardianId))
        {
            // Equipped pieces without a known definition are left out of both the rows and the
            // total.
            if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is not { } definition) continue;
            // A piece gets one row for each of its modifiers that combines with this bonus, so it
            // can appear more than once or not at all.
            foreach (var each in piece.Modifiers.Where(modifier.CanBeCombined))
                found.Add(new(definition.Id, definition.GroupId, each.IsAbsolute ? each.Summand : each.Factor, each.IsAbsolute,
                    definition.Rarity, each.Target));
        }
        // Pieces of equal rarity are ordered by their displayed name.
        return [.. found.OrderByDescending(piece => piece.Rarity).ThenBy(piece => UiTextTools.GetGuardianGearName(piece.GroupDefinitionId))];
    }

    bool OnClose(UiButton button)
    {
        m_openCloseAnimation.Close();
        return true;
    }

    /// <summary>
    /// A skill made available only through gear counts as locked here, since the guardian's own
    /// value does not apply yet.
    /// </summary>
    static bool IsBaseValueLocked(ModifierData modifier) => modifier.m_isLocked || modifier.m_isUnlockedThroughGear;
    /// <summary>
    /// Takes both kinds of value along with the flag that tells them apart. A caller with a single
    /// number, such as the total, passes it twice.
    /// </summary>
    static string Format(ModifierData modifier, float absolute, float relative) =>
        UiTextTools.FormatModifierValueWithForcedPrefixForZero(modifier.m_isAbsolute, absolute, relative, modifier.Target, shortFormat: true);
}
