/*
 * Decides whether a guardian should be advertised and fills the teaser from its scheme. Offer is
 * the entry point for repeated calls: it checks the conditions, calls Initialize only when the
 * guardian differs from the last one, and switches the object on or off. Initialize writes the
 * texts, picture and colours, then UpdateUniqueSkill looks up the values of the highlighted skill.
 * The guardian id is kept for the buy button, which opens the shop with that guardian's tag.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Advertises a guardian of the shop by the skill that makes it special.</summary>
public sealed class UiLegendaryGuardianTeaser : UiServerDrivenView
{
    /// <summary>
    /// Buffer reused between calls, so it must be cleared before each fill.
    /// </summary>
    readonly List<int> m_skillIndexList = [];

    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    [Authored] public Plate m_frame;
    [Authored] public UiGuardianIcon m_headerImage;
    [Authored] public Text m_guardianName, m_guardianSkillDescription, m_cornerText;
    [Authored] public UiGuardianSkillEntry m_guardianSkill;
    [Authored] public UiQualityColor m_qualityColor;
    [Authored] public UiButton m_buyButton;

    string m_guardianId = "";

    /// <summary>Shows the advertisement if `isWanted` is true and the player lacks the guardian.</summary>
    public bool Offer(string guardianId, bool isWanted)
    {
        // The existence check comes before the question whether the guardian was summoned, so
        // unknown ids end the test early.
        bool isShown = isWanted
            && Data.GuardianDataProvider.GuardianExists(guardianId) && !Data.GuardianDataProvider.GuardianAlreadySummoned(guardianId);
        if (isShown && guardianId != m_guardianId) Initialize(guardianId);
        SceneObject.SetActive(isShown);
        return isShown;
    }

    /// <summary>Does nothing for a guardian without a scheme.</summary>
    public void Initialize(string guardianId)
    {
        // Stored before the scheme is looked up, because UpdateUniqueSkill and the buy button read
        // the field, and Offer compares against it.
        m_guardianId = guardianId;
        if (UiGuardianTeaserSchemes.GetScheme(guardianId) is not { } scheme) return;
        // Without a matching colour scheme the frame keeps its present look.
        if (UiGuardianTeaserSchemes.GetColorScheme(guardianId) is { } colors) m_frame.Look = colors.Card;
        m_cornerText.Value = UiTextTools.Localize(scheme.m_locaKeyCornerText);
        m_guardianSkillDescription.Value = UiTextTools.Localize(scheme.m_locaKeySkillDescription);
        m_headerImage.SetGuardian(guardianId);
        m_guardianName.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        m_qualityColor.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(guardianId), forceUpdate: true);
        UpdateUniqueSkill(scheme.m_highlightedSkill);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buyButton.SetClickCallback(OnBuyClicked);
    }

    /// <summary>Shows the highlighted skill with the values that a new guardian has.</summary>
    void UpdateUniqueSkill(string highlighted)
    {
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueIdOwn(m_guardianId);
        m_skillIndexList.Clear();
        guardians.GetLockedSkillIndices(id, m_guardianId, m_skillIndexList);
        // Searches the locked skills, as the advertised guardian is one that the player lacks. The
        // result is a position in the list, not a skill index, hence the lookups through
        // m_skillIndexList below. If the skill is not found, its entry is left unchanged.
        int index = m_skillIndexList.FindIndex(each => guardians.GetSkillType(m_guardianId, each, out string? skill) && skill == highlighted);
        if (index < 0) return;
        // Levels count from 1 but the lookup from 0: level 5 becomes 4, and level 0 is held at 0.
        int levelIndex = Math.Max(0, guardians.GetLevel(id) - 1), evolution = Math.Max(0, guardians.GetEvolution(id));
        guardians.GetSkillModifier(m_guardianId, m_skillIndexList[index], levelIndex, evolution, out float absolute, out float relative);
        guardians.GetSkillModifierTarget(m_guardianId, m_skillIndexList[index], out var target);
        m_guardianSkill.SetText(UiTextTools.GetGuardianSkill(highlighted));
        m_guardianSkill.SetIcon(highlighted);
        // An absolute part other than about zero makes the value count as absolute; otherwise the
        // relative one is shown.
        m_guardianSkill.SetModifierValue(!Maths.Approximately(absolute, 0), absolute, relative, target);
    }

    bool OnBuyClicked(UiButton button)
    {
        OpenShopSignal.Dispatch(PaymentOfferType.None, GameAssetDatabaseManager.GetGuardian(m_guardianId)?.ShopTag ?? "");
        return true;
    }
}
