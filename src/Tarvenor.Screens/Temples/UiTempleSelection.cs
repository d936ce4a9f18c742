/*
 * Shows what stands between the player and the next level of one divine power. Show stores the
 * power's id and group, asks ResearchButtonsRule which buttons fit the state, then fills the
 * costs, the requirements and the buttons. The click callbacks are set on the first frame and read
 * the stored id and group when clicked, so they act on the power that Show received last. Research
 * goes out through ResearchOrders, and the Started and Jumped events report back to whoever opened
 * the view.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>What the next level of a power costs, what keeps the player from it, and the buttons that start the research.</summary>
public sealed class UiTempleSelection : UiView
{
    /// <summary>
    /// Index i in both lists belongs to the same requirement. CheckRequirementsFulfilled gets the
    /// lists to fill, both when the texts are built and again when the player jumps to the blocking
    /// power.
    /// </summary>
    readonly List<string> m_requiredIds = [];
    readonly List<int> m_requiredLevels = [];
    string m_id = "";
    UiDivinePowerGroup m_group;

    [Inject] public ResearchOrders Orders { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    [Authored] public SceneObject m_costContainer, m_dependencyContainer, m_buttonContainer;
    [Authored] public UiCost[] m_costs = [];
    /// <summary>Shown while no button displays the duration.</summary>
    [Authored] public CostPart m_duration;
    /// <summary>Each text lies in a row with its lock icon.</summary>
    [Authored] public Text[] m_dependencies = [];
    [Authored] public UiBuyButton m_btResearch;
    /// <summary>The same button, which sparkles while the city's guardian speeds up the research.</summary>
    [Authored] public UiBoostedButton m_btBoosted;
    [Authored] public UiInstantButton m_btInstant;
    [Authored] public UiOpenInventoryButton m_btBuyResources;
    [Authored] public UiButton m_btUpgradeBuilding, m_btJumpToDivinePower;
    /// <summary>Shown while resources are missing.</summary>
    [Authored] public UiLegendaryGuardianTeaser m_guardianTeaser;
    [Authored] public string m_teaseredGuardianId = "MONSTER_HEALER_PHOENIX";

    /// <summary>Raised with the id of the power that blocks this one, when the player wants to see it.</summary>
    public event Action<string>? Jumped;
    /// <summary>Raised when the server has started the research, or finished it at once.</summary>
    public event Action? Started;

    static IDivinePowersDataProvider Powers => Data.DivinePowersDataProvider;
    /// <summary>
    /// Alliance powers need the alliance's permission to start research; for other groups the first
    /// test decides and the permission is not looked up.
    /// </summary>
    bool MayResearch => !m_group.IsOfAlliance() || Data.AllianceDataProvider.HasPermission(UiAlliancePermission.StartDivinePowerResearch);
    /// <summary>
    /// Read anew on each use. With the power at level 3 the view prices, describes and orders level
    /// 4, and moves on by itself once the data say 4.
    /// </summary>
    int NextLevel => Powers.GetLevel(m_id) + 1;
    UiBuildingType Temple => UiEnumHelper.GetBuildingTypeForDivinePowerGroup(m_group);

    public void Show(string id, UiDivinePowerGroup group, DivinePowerState state)
    {
        m_id = id;
        m_group = group;
        // Chosen before anything is drawn, because the costs need to know whether the research
        // button will appear and show the duration itself.
        var buttons = ResearchButtonsRule.For(state, group.IsOfAlliance(), Powers.IsAffordable(id, NextLevel));
        // The buttons read from the state model what is missing, so the costs come first.
        UpdateCosts(state, showDuration: !buttons.HasFlag(ResearchButtons.Research));
        UpdateDependencies(state);
        UpdateButtons(buttons);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Zero ankhs asks for ordinary research, while the instant button passes its total cost at
        // the time of the click.
        m_btResearch.SetClickCallback(_ => DoResearch(ankhs: 0));
        m_btInstant.SetSuccessClickCallback(_ => DoResearch(m_btInstant.GetTotalCost()),
            () => UiTextTools.DescribeInstantLevel(UiTextTools.GetDivinePowerName(m_id), NextLevel));
        m_btUpgradeBuilding.SetClickCallback(OnBtUpgradeBuilding);
        m_btJumpToDivinePower.SetClickCallback(OnBtJumpToDivinePower);
    }

    void UpdateCosts(DivinePowerState state, bool showDuration)
    {
        // The costs appear for powers outside the alliance groups, and then if neither flag is
        // set: a finished power has nothing left to pay, and a running one has been ordered
        // already.
        m_costContainer.SetActive(!m_group.IsOfAlliance() && (state & (DivinePowerState.Finished | DivinePowerState.InResearch)) == 0);
        if (!m_costContainer.ActiveSelf) return;
        for (int i = 0; i < m_costs.Length; i++)
        {
            // The slot number i picks one of the level's costs. A slot without a cost comes back
            // with the resource Invalid and is hidden. The base cost goes along with the current
            // amount, so the widget can set one against the other.
            int amount = Powers.GetCost(out var resource, m_id, NextLevel, i);
            if (resource == UiResourceType.Invalid) m_costs[i].SceneObject.SetActive(false);
            else m_costs[i].Set(resource, UiModifierTarget.ResearchCost, amount, Powers.GetBaseCost(m_id, NextLevel, i));
        }
        m_duration.SceneObject.SetActive(showDuration);
        m_duration.Show(UiTextTools.FormatDurationTotalHours(Powers.GetDuration(m_id, NextLevel)));
    }

    void UpdateDependencies(DivinePowerState state)
    {
        // Either lock is enough to open the container; without one the method returns early and
        // leaves the old texts in the hidden rows.
        m_dependencyContainer.SetActive((state & (DivinePowerState.LockedByDependency | DivinePowerState.LockedByLevel)) != 0);
        if (!m_dependencyContainer.ActiveSelf) return;
        Powers.CheckRequirementsFulfilled(m_id, NextLevel, m_requiredIds, m_requiredLevels);
        // The stored levels are one lower than the levels shown: a stored 2 is written as 3.
        List<string> lines =
        [
            .. m_requiredIds.Select((id, i) => UiTextTools.Fill("base.temple.requirement", UiTextTools.GetDivinePowerName(id), m_requiredLevels[i] + 1)),
        ];
        // The missing building or alliance level goes above the missing powers. With that lock and
        // two required powers there are three lines, and the level is the first.
        if (state.HasFlag(DivinePowerState.LockedByLevel)) lines.Insert(0, DescribeLevelNeeded());
        for (int i = 0; i < m_dependencies.Length; i++)
        {
            // The whole row is switched, so that the lock icon disappears together with its text.
            // With three lines, the rows from index 3 on are hidden.
            m_dependencies[i].Transform.Parent!.SceneObject.SetActive(i < lines.Count);
            if (i < lines.Count) m_dependencies[i].Value = lines[i];
        }
    }

    string DescribeLevelNeeded()
    {
        // A temple that is still locked cannot be named with a level to reach, so the restriction
        // text about the palace replaces the usual sentence.
        if (!m_group.IsOfAlliance() && Data.BuildingDataProvider.IsLocked(Temple))
            return UiTextTools.GetBuildingRestrictionText(UiBuildingRestriction.PalaceLevelNotReached, Temple, 0);
        // Alliance powers depend on the level of the alliance, so its name stands where other
        // groups show their temple.
        string name = m_group.IsOfAlliance() ? UiTextTools.Localize("base.alliances.alliance") : UiTextTools.GetBuildingName(Temple);
        return UiTextTools.Fill("base.temple.requiresbuildingupgrade", name, Powers.GetRequiredLevel(m_id));
    }

    void UpdateButtons(ResearchButtons shown)
    {
        m_buttonContainer.SetActive(shown != ResearchButtons.None);
        m_btInstant.SceneObject.SetActive(shown.HasFlag(ResearchButtons.Instant));
        m_btResearch.SceneObject.SetActive(shown.HasFlag(ResearchButtons.Research));
        m_btBuyResources.SceneObject.SetActive(shown.HasFlag(ResearchButtons.BuyResources));
        m_btUpgradeBuilding.SceneObject.SetActive(shown.HasFlag(ResearchButtons.UpgradeBuilding));
        m_btJumpToDivinePower.SceneObject.SetActive(shown.HasFlag(ResearchButtons.JumpToDivinePower));
        // The teaser follows the same flag as the button for buying resources, so the two appear
        // under the same condition.
        m_guardianTeaser.Offer(m_teaseredGuardianId, isWanted: shown.HasFlag(ResearchButtons.BuyResources));

        int seconds = Powers.GetDuration(m_id, NextLevel);
        m_btResearch.SetDuration(seconds);
        // Invalid stands in for the target on alliance powers, which keeps the city's research
        // speed out of their button.
        m_btBoosted.SetTargetType(m_group.IsOfAlliance() ? UiModifierTarget.Invalid : UiModifierTarget.ResearchSpeed);
        m_btInstant.SetCost(0, seconds, includeRequiredResources: true);
        m_btBuyResources.UpdateResourceFromStateModel();
        m_btResearch.m_look.Closed = !MayResearch;          // a disabled button could not tell why
        // The key is made from the group and not from the power, so both buttons watch the same
        // order, whichever power of the group it concerns.
        m_btResearch.m_button.SetOrder(ResearchOrders.KeyOf(m_group));
        m_btInstant.m_button.SetOrder(ResearchOrders.KeyOf(m_group));
    }

    /// <summary>
    /// Both research buttons end here. The permission is tested at the click, since the button
    /// without it merely looks closed and still reacts: the player then gets the explanation, no
    /// order is sent, and the result is false.
    /// </summary>
    bool DoResearch(int ankhs)
    {
        if (MayResearch) return Orders.Research(m_id, m_group, NextLevel, ankhs, WhileOpen(GameSound.Chime, () => Started?.Invoke()));
        MessageBox?.ShowInfo("base.alliances.research_not_allowed_headline", "base.alliances.research_not_allowed_message");
        return false;
    }

    bool OnBtUpgradeBuilding(UiButton button)
    {
        GoToBuildingSignal.Dispatch(Temple, UiActionButtonType.UpgradeBuilding);
        return true;
    }

    /// <summary>The running research has its own card right above, so a missing power comes first.</summary>
    bool OnBtJumpToDivinePower(UiButton button)
    {
        // An unmet requirement wins over running research: with "a" and "b" listed, the jump goes
        // to "a". If all are met, or the list is empty, the power now being researched in the
        // group is taken. Without an id, no event is raised and the click returns false.
        bool isMet = Powers.CheckRequirementsFulfilled(m_id, NextLevel, m_requiredIds, m_requiredLevels);
        string blocking = !isMet && m_requiredIds is [var first, ..] ? first : Powers.GetResearchingDivinePowerId(m_group);
        if (blocking != "") Jumped?.Invoke(blocking);
        return blocking != "";
    }
}
