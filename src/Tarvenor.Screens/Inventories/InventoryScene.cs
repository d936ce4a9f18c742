/*
 * Builds the whole inventory screen and connects its components by reference. Fill creates the two
 * columns, and one helper builds each area: the work, the required resources, the guardian, the
 * item details, the shop banner and the item list. The order of the calls matters twice: it sets
 * the order of the sections in the right card, and it makes the progress and details components
 * exist before the list that needs them. UiInventory is added last and receives the finished
 * areas, some as components and some as plain section objects. The sections for all purposes are
 * built side by side, and none is hidden here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the inventory: the items on the left, the selected one and the purpose of the inventory on the right.</summary>
[SceneBuilder("Dialog.Inventory")]
sealed class InventoryScene : FullScreenScene
{
    /// <summary>
    /// LARGE_PICTURE is both the size of the item's icon and the height of the line around it, so
    /// the two change together.
    /// </summary>
    const float PRICES = 176, BANNER_BUTTON = 40, PICTURE = 72, LARGE_PICTURE = 120;
    const int DESCRIPTION_LINES = 3, CONTENTS_IN_A_LINE = 4;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Inventory";
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var footVeil = screen.FootVeil();
        var panel = screen.FullPanel(landmark: Landmark.Market);
        var left = panel.Column(name: "Items").Flexible();
        var right = panel.Card().Sized(width: Theme.Column);

        // Created first to hold the place at the top of the card, but filled only later by
        // Details.
        var about = right.Column(name: "About");
        var progress = Progress(right.Column(name: "Work"), dialog);
        var resourceSection = right.Column(name: "Resources");
        var requiredResources = Resources(resourceSection);
        var guardianSection = right.Column(name: "Guardian");
        Guardian(guardianSection);
        // Has to follow the purpose sections, because it adds the offer to the card itself and the
        // offer belongs below them. It also has to precede Items, which takes the result.
        var details = Details(right, about);
        var banner = ShopBanner(left);
        var items = Items(left, progress, details);

        screen.Add<UiInventory>(u =>
        {
            u.m_dialog = dialog;
            u.m_progress = progress;
            u.m_resourceProgress = resourceSection;
            u.m_requiredResources = requiredResources;
            u.m_guardianProgress = guardianSection;
            u.m_itemList = items;
            u.m_craftingMaterialShopBanner = banner;
            u.m_footVeil = footVeil;
            u.m_inventoryButtons =
            [
                UiActionButtonType.InventoryCategorySpeedUps, UiActionButtonType.InventoryCategoryChest, UiActionButtonType.InventoryCategoryResource,
                UiActionButtonType.InventoryCategorySpecial, UiActionButtonType.InventoryCategoryWar, UiActionButtonType.InventoryCategoryBoostChest,
                UiActionButtonType.InventoryCraftingMaterials,
            ];
        });
    }

    static UiInventoryCraftingMaterialShopBanner ShopBanner(SceneObject column)
    {
        var banner = column.Banner("action/m_inventoryCraftingMaterials", Theme.Turquoise400, UiTextTools.Localize("base.crafting.shop_banner"));
        // The title shares the banner's width with three buttons, hence the share and GiveWay.
        banner.Get<BannerPart>()!.Title.SceneObject.Share().Add<GiveWay>();
        return banner.Add<UiInventoryCraftingMaterialShopBanner>(b =>
        {
            b.m_buyCommonButton = Buy(UiRarity.Common);
            b.m_buyEpicButton = Buy(UiRarity.Epic);
            b.m_buyLegendaryButton = Buy(UiRarity.Legendary);
        });

        // Runs inside the setup callback above, so the buttons are created in the order of the
        // calls there: common, epic, legendary.
        UiButton Buy(UiRarity rarity) => banner.Button(ButtonKind.Instant, UiTextTools.GetLocalizedRarity(rarity), height: BANNER_BUTTON).Add<UiButton>();
    }

    static UiInventoryItemList Items(SceneObject column, UiInventoryProgress progress, UiInventoryItemDetails details)
    {
        // Taken out of the column's flow and stretched, so that the notice does not push the list
        // aside.
        var empty = column.Empty("action/m_inventory", UiTextTools.Localize("base.label.no_items")).Free();
        empty.Rect!.Stretch();
        var scroll = column.List();
        var list = scroll.Content!.SceneObject;
        // Built inside the list's own content and handed over as m_entry, the single row that this
        // scene makes.
        var row = Row(list, progress);
        return list.Add<UiInventoryItemList>(l =>
        {
            l.m_entry = row;
            l.m_scrollView = scroll;
            l.m_noItemsInfo = empty;
            l.m_details = details;
        });
    }

    static UiInventoryItemEntry Row(SceneObject list, UiInventoryProgress progress)
    {
        var entry = list.ItemRow<UiInventoryItemEntry>();
        var row = entry.SceneObject;
        var (missing, price) = row.Pair("", "", Theme.Strong.In(Theme.Negative), Theme.Label, Align.MiddleRight);
        // Pair returns just the two texts, so their container is reached through the parent. If
        // Pair nested its texts more deeply, the width and the hiding below would hit the wrong
        // object.
        var prices = missing.Transform.Parent!.SceneObject.Sized(width: PRICES);
        // The prices start hidden; the multibuy button gets the container as m_details and can
        // show it.
        prices.SetActive(false);
        var material = ItemHead.PriceButton(row, "");
        material.SceneObject.Sized(width: ItemRowParts.BUTTON).Name = "Buy material";
        // PriceButton is expected to have added a UiButton. The exclamation mark only silences the
        // compiler, so without one m_goToButton would be null and nothing would fail here.
        var materialButton = material.Get<UiButton>()!;
        entry.m_progress = progress;
        // Placed on the button's own object, next to the UiButton and the look that it refers to.
        entry.m_multibuyButton = material.Add<UiInventoryCraftingMaterialMultibuyButton>(b =>
        {
            b.m_goToButton = materialButton;
            b.m_look = material;
            b.m_details = prices;
            b.m_detailCountText = missing;
            b.m_detailPerItemPrice = price;
        });
        return entry;
    }

    /// <summary>The item's description is above the purpose, its effect and buttons are below.</summary>
    static UiInventoryItemDetails Details(SceneObject column, SceneObject about)
    {
        var head = about.Line(24, name: "Head").Sized(height: LARGE_PICTURE);
        var icon = head.GameIcon(LARGE_PICTURE);
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Subtitle, name: "Name");
        var rarity = texts.Text(" ", Theme.Strong, name: "Rarity");
        var owned = texts.Text(" ", Theme.Small, name: "Owned");
        var description = about.Lines("", Theme.Quiet, DESCRIPTION_LINES, name: "Description");
        var slot = head.Add<UiItemSlot>(s =>
        {
            s.m_icon = icon;
            s.m_name = name;
            s.m_nameFontSkin = name.Skin();
        });

        // Takes the height left over in the card, and the space before the foot keeps the buttons
        // at the bottom.
        var offer = column.Column(name: "Offer").Flexible(height: 1);
        var outcome = offer.Stat(" ", "");
        var inside = offer.Column(name: "Contents");
        inside.Section(UiTextTools.Localize("base.inventory.may_hold"));
        var contents = inside.RewardList(PICTURE);
        // Four pictures of 72 need a width of 288 before any gaps; check this against the card's
        // width when changing either number.
        contents.m_mostInALine = CONTENTS_IN_A_LINE;
        contents.m_activateGradientIndicator = false;
        offer.Space();
        var foot = offer.Shares(Theme.PriceButton, name: "Foot");
        var buy = ItemHead.InstantButton(foot, UiTextTools.Localize("base.label.buy_one"), Theme.PriceButton);
        buy.SceneObject.Share();
        var use = foot.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.use_item_btn"), height: Theme.PriceButton);
        use.SceneObject.Share();
        // The free button in Progress carries the same submit mark, so this screen holds two such
        // buttons.
        var useButton = use.Add<UiButton>(b => b.m_isSubmitButton = true);
        // Sits on the card as a whole, because its parts are split between the column above the
        // purpose sections and the offer below them. That is also why m_about and m_offer are
        // passed separately.
        return column.Add<UiInventoryItemDetails>(d =>
        {
            d.m_about = about;
            d.m_item = slot;
            d.m_rarity = rarity;
            d.m_owned = owned;
            d.m_description = description;
            d.m_offer = offer;
            d.m_outcome = outcome;
            d.m_contentsSection = inside;
            d.m_contents = contents;
            d.m_btBuy = buy;
            d.m_btUse = useButton;
            d.m_btUseLook = use;
        });
    }

    static UiInventoryProgress Progress(SceneObject section, UiDialog dialog)
    {
        section.Section(UiTextTools.Localize("base.label.use_it_for"));
        var work = section.Line(name: "What").Sized(height: Theme.Heading.Line);
        var name = work.Text(" ", Theme.Heading, name: "Name");
        // The name takes the free width, which moves the amount to the right edge.
        name.SceneObject.Flexible();
        var amount = work.Text("", Theme.Value, Align.MiddleRight, "Amount");
        var bar = section.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        // The waiting line and the free button are both built. The component gets the object of
        // each, so that it can switch between them.
        var waiting = section.Stat(UiTextTools.Localize("base.inventory.remaining_time_until_free"), "");
        var free = section.Button(ButtonKind.Green, UiTextTools.Localize("base.label.finish_free"), height: Theme.FootButton);
        var button = free.Add<UiButton>(b => b.m_isSubmitButton = true);
        return section.Add<UiInventoryProgress>(p =>
        {
            p.m_inventoryDialog = dialog;
            p.m_name = name;
            p.m_amount = amount;
            p.m_progressBar = bar;
            p.m_timeUntilFree = waiting.Value;
            p.m_btFree = button;
            p.m_freeContainer = free.SceneObject;
            p.m_waitingForFreeContainer = waiting.SceneObject;
        });
    }

    /// <summary>
    /// Returns nothing, unlike the other helpers: Fill made the section and passes that object to
    /// UiInventory, and the component added here is found on it.
    /// </summary>
    static void Guardian(SceneObject section)
    {
        section.Section(UiTextTools.Localize("base.label.use_it_for"));
        section.PortraitHead(PICTURE);
        // Power, experience and material each get their own column, so that the component can
        // treat each as a unit.
        var power = section.Column(0, name: "Power");
        power.PowerPanel();
        var experience = section.Column(0, name: "Experience");
        experience.LevelPanel(hasBoost: false).m_showAlways = true;
        var material = section.Column(0, name: "Material");
        material.MaterialPanel();
        section.Add<UiInventoryGuardianProgress>(p =>
        {
            p.m_statArea = power;
            p.m_progressXP = experience;
            p.m_progressResource = material;
        });
    }

    /// <summary>
    /// The title and the list carry separate components. Only the list's component is returned,
    /// while Fill passes the enclosing section to UiInventory as well.
    /// </summary>
    static UiInventoryResourceProgress Resources(SceneObject section)
    {
        var title = section.Section(" ").Title;
        var list = section.Column(Theme.Tight, name: "List");
        var look = list.Price("resource/m_gold", " ");
        // Inactive children are searched too, so the picture is found even if the price starts
        // with it switched off.
        var picture = look.GetInChildren<Image>(inactive: true)!;
        var row = look.Add<UiInventoryResource>(r =>
        {
            r.m_look = look;
            r.m_icon = picture;
        });
        title.Add<UiInventoryResourceProgressTitle>(t => t.m_title = title);
        return list.Add<UiInventoryResourceProgress>(l =>
        {
            // One row is built with a placeholder picture and handed over as the list's entry.
            l.m_entry = row;
            l.m_activateGradientIndicator = false;
        });
    }
}
