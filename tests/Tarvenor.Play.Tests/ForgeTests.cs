/*
 * Plays the forge by clicking through a running client, and checks both what the screens show and
 * what the client's gear data holds. The constructor brings each test into a maxed city with 500
 * ankhs, and because xUnit builds a new instance for each test, no crafting carries over. The
 * helpers follow the player's path from book to tier to plan: OpenBook has to come first, since
 * OpenTier and OpenPlan search the entries that the book shows. Plan and Forge look up their view
 * anew at each use, so a condition that is polled follows a change of screen.
 */
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Forges;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the forge with clicks against the real server.</summary>
public sealed class ForgeTests : IDisposable
{
    const int FORGE = 10;
    const string TRINKET = "GEAR_TRINKET_COMMON_T1";

    readonly PlayRig _play = new();

    public ForgeTests()
    {
        _play.PlayUntilCity();
        _play.Command("city/max_city");
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_ANKHS", amount = 500 }] });
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Reads the client's copy of the gear, not the server's tables, so a check on it also shows
    /// that the server's news has arrived.
    /// </summary>
    static IGuardianGearDataProvider Gear => UiView.Data.GuardianGearDataProvider;
    static DialogType Open => UiView.DialogManager!.GetCurrentDialogType();
    UiCraftingPlanDetailDialog Plan => _play.Seen<UiCraftingPlanDetailDialog>();
    CraftingBookProgressView Forge => _play.Seen<CraftingBookProgressView>();

    /// <summary>
    /// Magenta, (1, 0, 1), is the one colour that the first modifier of a plan must not yield. A
    /// plan without any modifier range fails here too, because index 0 then throws.
    /// </summary>
    [Fact]
    public void Every_plan_begins_with_a_bonus_that_tints_its_icon() => Assert.DoesNotContain(Gear.GetGuardianGearDefinitions(), plan =>
        GuardianGearGfxManager.GetGuardianGearIconAttributesColors(plan.ModifierRanges[0].ModifierTarget) == new Color(1, 0, 1));

    [Fact]
    public void A_plan_is_found_paid_for_crafted_hurried_and_claimed()
    {
        OpenBook();
        _play.Click("Trinket");
        Filter("Rarity", "Common");
        // With only common trinkets left, the closed book lists a single row, that of
        // GEAR_TRINKET_COMMON_T4. The T1 row is not active yet, so its tier must be opened before
        // OpenPlan can find it.
        Assert.Equal([TRINKET.Replace("T1", "T4")], ListedPlans());
        OpenTier(UiTier.T1);
        OpenPlan(TRINKET);

        BuyWhatIsMissing(3);
        BuyWhatIsMissing(1);
        // Checked in the client's data before the click, so that a purchase that did not arrive
        // fails here and not as a puzzling wait for the book.
        Assert.True(Gear.GetGuardianGearDefinition(TRINKET)!.IsAffordable(UiView.Data));
        _play.Rig.Click(Plan.m_startCraftingButton);
        _play.WaitFor(DialogType.CraftingBook);
        Assert.Equal((TRINKET, true), (Gear.GetInProgressCraftingPlanId(), Forge.m_btCancel.SceneObject.ActiveInHierarchy));

        _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_SPEEDUP_3600", amount = 1 });
        _play.Rig.Click(Forge.m_btSpeedUp.m_button);
        _play.WaitFor(DialogType.Inventory);
        // Single throws unless exactly one active row holds this item, which guards against
        // clicking the speedup of another length.
        var hour = _play.Rig.FindAll<UiInventoryItemEntry>().Single(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_SPEEDUP_3600");
        _play.Rig.Click(hour.m_btUse);
        _play.WaitFor(DialogType.CraftingBook);
        // The claim button stands for a finished task, so the one speedup has to cover all the
        // time that was left.
        _play.Until(() => Forge.m_btClaim.SceneObject.ActiveInHierarchy, "offered the finished trinket");
        _play.Rig.Click(Forge.m_btClaim);
        _play.Until(() => _play.Sees("Fresh from the forge!") && !Gear.IsCraftingInProgress(), "shown what was made");
    }

    [Fact]
    public void Cancelling_asks_first_and_a_busy_forge_leads_to_its_own_plan()
    {
        _play.Command("gear/add_materials", ("plan", TRINKET), ("amount", 2));
        OpenBook();
        _play.Click("Trinket");
        OpenTier(UiTier.T1);
        OpenPlan(TRINKET);
        _play.Rig.Click(Plan.m_startCraftingButton);
        _play.WaitFor(DialogType.CraftingBook);
        // The tier opened above is still open after the return to the book, so the epic plan, also
        // of T1, is found without another OpenTier.
        OpenPlan("GEAR_TRINKET_EPIC_T1");
        Assert.True(_play.Sees("The forge is busy."));
        _play.Rig.Click(Plan.m_goToButton);
        // Plan is evaluated at each poll. A visible cancel button tells that the jump has reached
        // the plan in progress, because the epic one is not being made.
        _play.Until(() => Plan.m_cancelButton.SceneObject.ActiveInHierarchy, "shown what is being made");

        _play.Run(1);
        _play.Rig.Click(Plan.m_cancelButton);
        _play.Click("No");
        // Gives a cancellation sent by mistake the time to take effect; without the pause the next
        // check could pass too early.
        _play.Run(1);
        Assert.True(Gear.IsCraftingInProgress());
        _play.Rig.Click(Plan.m_cancelButton);
        _play.Click("Yes");
        _play.Until(() => !Gear.IsCraftingInProgress() && Plan.m_startCraftingButton.SceneObject.ActiveInHierarchy, "able to begin again");
    }

    [Fact]
    public void The_costs_stay_open_on_their_plan_when_others_join_it()
    {
        const string epic = "GEAR_TRINKET_EPIC_T1";
        _play.Command("gear/add_materials", ("plan", epic), ("amount", 1));
        OpenBook();
        _play.Click("Trinket");
        Filter("Unlocked", "Ready to craft");
        // Materials were given for the epic plan alone, so it must be the only row that is ready
        // to craft. The click opens its costs.
        _play.Rig.Click(Rows().Single());
        _play.Run(0.5);
        _play.Command("gear/add_materials", ("plan", TRINKET), ("amount", 1));
        _play.Command("gear/add", ("plan", TRINKET), ("amount", 1));
        _play.Until(() => Rows().Count() == 2, "with both plans");
        _play.Run(0.5);
        // Compares by plan id, not by position, since the plan that joins can shift the rows.
        // Single also demands that no second row has its costs open.
        Assert.Equal(epic, Rows().Single(row => row.m_costsContainer.ActiveInHierarchy).GetEntryData()!.Id);
    }

    [Fact]
    public void The_celebration_of_a_new_level_waits_until_that_of_a_vip_level_has_been_seen()
    {
        // The starting state, forge level 4 and 100 VIP points, is set before the reload, so the
        // two rises under test happen only once the city is in view.
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = FORGE, newSlotId = 4 });
        _play.Command("vip/points", ("points", 100));
        _play.Reload();
        _play.Run(3);
        _play.LookAtCity();
        _play.Command("vip/points", ("points", 3000));
        _play.WaitFor(DialogType.VipLevelUp);
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = FORGE, newSlotId = 5 });
        // Three seconds in which the forge's celebration could push itself in front. It must
        // appear only after Escape has closed the VIP one.
        _play.Run(3);
        Assert.Equal(DialogType.VipLevelUp, Open);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.ForgeLevelUpgradeOverlay);
    }

    [Fact]
    public void A_full_bag_is_noticed_before_anything_is_paid()
    {
        // Materials for one piece are at hand, so that room is the only thing lacking. The bag is
        // then filled by the cap that the client itself reports, not by a fixed number.
        _play.Command("gear/add_materials", ("plan", TRINKET), ("amount", 1));
        _play.Command("gear/add", ("plan", TRINKET), ("amount", Gear.GetInventoryCap()));
        OpenBook();
        _play.Click("Trinket");
        OpenTier(UiTier.T1);
        OpenPlan(TRINKET);
        _play.Rig.Click(Plan.m_startCraftingButton);
        _play.Until(() => _play.Sees("No room for gear"), "told about the full bag");
        _play.Run(0.5);
        _play.Rig.Key(Key.Escape);
        // The first Escape takes away only the notice: the plan stays the current dialog and
        // nothing is being crafted. The second one leads back to the book.
        Assert.Equal((DialogType.CraftingPlan, false, false), (Open, _play.Sees("No room for gear"), Gear.IsCraftingInProgress()));
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.CraftingBook);
    }

    [Fact]
    public void Escape_closes_the_choice_of_a_filter_and_leaves_the_book_open_to_clicks()
    {
        OpenBook();
        _play.Click("Rarity");
        _play.Run(0.5);
        _play.Rig.Key(Key.Escape);
        _play.Run(0.5);
        Assert.Equal((DialogType.CraftingBook, false), (Open, _play.Sees("Legendary")));
        // "Legendary" was one of the offered rarities and is gone. This click shows in addition
        // that nothing invisible is left over the book to catch clicks.
        _play.Click("Trinket");
        _play.Until(() => Rows().All(row => row.GetEntryData()!.Id.Contains("TRINKET", StringComparison.Ordinal)), "shown the trinkets");
    }

    void OpenBook()
    {
        _play.ClickBuilding(FORGE);
        _play.ClickAction(UiActionButtonType.CraftingBook);
        _play.WaitFor(DialogType.CraftingBook);
    }

    /// <summary>
    /// The first click opens the choice by the caption of its button, the second picks the option,
    /// and the second of waiting lets the list settle before a caller reads its rows.
    /// </summary>
    void Filter(string button, string option)
    {
        _play.Click(button);
        _play.Click(option);
        _play.Run(1);
    }

    void OpenTier(UiTier tier)
    {
        _play.Run(0.5);
        _play.Rig.Click(_play.Rig.FindAll<CraftingBookTierAccordion>().Single(each => each.SceneObject.ActiveInHierarchy && each.Tier == tier).m_button);
        _play.Run(1);
    }

    /// <summary>
    /// Needs the row to be active: a plan in a closed tier, or one that the filter hides, makes
    /// Single throw.
    /// </summary>
    void OpenPlan(string id)
    {
        _play.Rig.Click(Rows().Single(row => row.GetEntryData()!.Id == id).m_gotoPlanButton);
        _play.WaitFor(DialogType.CraftingPlan);
    }

    /// <summary>First materials, then tomes, because they are in different categories of the inventory. Each material takes the place of the one that was
    /// just bought, so all but the first ask.</summary>
    void BuyWhatIsMissing(int kinds)
    {
        _play.Rig.Click(Plan.m_getMoreButton);
        _play.WaitFor(DialogType.Inventory);
        for (int left = kinds; left > 0; left--)
        {
            // With three kinds this clicks "10" three times and confirms the second and third;
            // with one kind it clicks "5" once and confirms nothing. After the last purchase the
            // inventory has to give way to the plan by itself.
            _play.Click(kinds > 1 ? "10" : "5");
            if (left < kinds) _play.Click("Yes");
            _play.Run(1);
        }
        _play.WaitFor(DialogType.CraftingPlan);
    }

    string[] ListedPlans() => [.. Rows().Select(row => row.GetEntryData()!.Id)];
    /// <summary>
    /// Searches the scene at each call and leaves out rows that are hidden or not valid, so callers
    /// should ask again after a change instead of keeping the result.
    /// </summary>
    IEnumerable<CraftingBookGearEntry> Rows() =>
        _play.Rig.FindAll<CraftingBookGearEntry>().Where(row => row is { SceneObject.ActiveInHierarchy: true, IsValid: true });
}
