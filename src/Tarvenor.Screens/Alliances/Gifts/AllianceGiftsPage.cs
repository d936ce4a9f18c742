/*
 * Builds the objects of the gifts page in code and wires them into the components that run it.
 * Fill creates the list, the text for an empty list and the foot with its two buttons, and returns
 * the list as the page's view. Row is handed to the pooled list as the builder of its rows. The
 * components read the fields assigned here, so a part that is added or replaced has to be assigned
 * as well.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Gifts;

/// <summary>Builds the page with the gifts from allies.</summary>
sealed class AllianceGiftsPage : IAlliancePage
{
    /// <summary>
    /// CLAIM is shared by the claim button and the state text that takes its place, and half of it,
    /// 88, is the width of the countdown. FOOT_BUTTON keeps both buttons in the foot equally wide.
    /// </summary>
    const float CLAIM = 176, FOOT_BUTTON = 296;

    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceGifts;
    public UiActionButtonType Button => UiActionButtonType.AllianceGifts;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog)
    {
        var column = panel.Column(name: "Gifts").Flexible();
        var none = column.Empty("action/m_allianceGifts", UiTextTools.Localize("base.alliances.gifts_how_to_get")).Free();
        none.Rect!.Stretch();
        // Passes the method itself; the list calls it when it needs another row.
        var list = column.PooledList<UiAllianceGiftsList>(Row);
        var foot = column.Line(name: "Foot").Sized(height: Theme.FootButton);
        // The list gets the hint, the foot and the clear button, because its own code controls
        // them.
        list.m_emptyInfo = none;
        list.m_buttonContainer = foot;
        list.m_clearAllBtn = ClearButton(foot);
        foot.Space();
        ClaimAllButton(foot);
        // Searches upwards from the list, inactive parents included, so the list must already sit
        // inside its scroll view. The scroller below takes its m_scrollRect from this field and
        // therefore has to come after it.
        list.m_scrollRect = list.GetInParents<ScrollView>(inactive: true)!;
        list.m_scroller = list.Add<UiListScroller>(scroller => (scroller.m_list, scroller.m_scrollRect) = (list, list.m_scrollRect));
        return list;
    }

    /// <summary>
    /// The look and the click component share one object: Button draws it, and UiButton is added to
    /// it for the clicks.
    /// </summary>
    static UiClearAllButton ClearButton(SceneObject foot)
    {
        var look = foot.Button(ButtonKind.DarkBlue, " ", height: Theme.FootButton);
        look.SceneObject.Sized(width: FOOT_BUTTON);
        return look.Add<UiClearAllButton>(button =>
        {
            button.m_mode = UiClearAllButton.ButtonMode.AllianceGifts;
            button.m_look = look;
            button.m_button = look.Add<UiButton>();
        });
    }

    /// <summary>
    /// Builds two groups side by side, one for "all claimed" and one with the button.
    /// UiClaimAllGiftsButton gets both as containers, together with the parts inside them. The
    /// texts start empty and are left for it to fill.
    /// </summary>
    static void ClaimAllButton(SceneObject foot)
    {
        var claimed = foot.Line(Theme.Tight, align: Align.MiddleRight, name: "All claimed");
        var check = claimed.Sign(Sign.Check, Theme.Positive).SceneObject;
        var words = claimed.Text("", Theme.Quiet, name: "Words");
        var claimable = foot.Line(name: "Claimable");
        var level = claimable.Text("", Theme.Strong, Align.MiddleRight, "VIP level");
        var look = claimable.Button(ButtonKind.Yellow, UiTextTools.Localize("base.label.claim_all"), height: Theme.FootButton);
        look.SceneObject.Sized(width: FOOT_BUTTON);
        foot.Add<UiClaimAllGiftsButton>(button =>
        {
            button.m_look = look;
            button.m_uiButton = look.Add<UiButton>();
            button.m_vipLevel = level;
            button.m_canClaimContainer = claimable;
            button.m_allClaimedContainer = claimed;
            button.m_checkmark = check;
            button.m_noClaimableGiftsText = words;
        });
    }

    /// <summary>
    /// A row has two alternative halves, Loaded and Loading, and UiAllianceGiftEntry shows one of
    /// them at a time. Within Loaded, the state text and the Claimable group alternate in the same
    /// way.
    /// </summary>
    static UiAllianceGiftEntry Row(SceneObject rows)
    {
        var row = rows.Row(name: "Gift").SceneObject;
        var loaded = row.Line(name: "Loaded").Flexible();
        var icon = loaded.GameIcon(Theme.Row72);
        var (name, description) = loaded.Pair("", "");
        // Stretches the parent of the two texts, not the name alone, so that count and state are
        // pushed to the right edge.
        name.Transform.Parent!.SceneObject.Flexible();
        var count = loaded.Text("", Theme.Value, Align.MiddleRight, "Count");
        var state = loaded.Text("", Theme.Strong, Align.MiddleRight, "State");
        state.SceneObject.Sized(width: CLAIM);
        var claimable = loaded.Line(name: "Claimable");
        claimable.Sign(Sign.Clock, Theme.Sand300);
        var time = claimable.Text("", Theme.Value, Align.MiddleLeft, "Time");
        time.SceneObject.Sized(width: CLAIM / 2);
        var claim = claimable.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"));
        claim.SceneObject.Sized(width: CLAIM);
        var loading = row.Column(0, name: "Loading").Flexible();
        loading.Box("Ghost").Sized(height: Theme.Gap).Plate(Looks.Ghost);
        // Entry and item slot both sit on the row's own object. The slot fills icon, name,
        // description and count, while the entry controls the rest.
        return row.Add<UiAllianceGiftEntry>(entry =>
        {
            entry.m_icon = row.Add<UiItemSlot>(slot =>
            {
                slot.m_icon = icon;
                slot.m_name = name;
                slot.m_description = description;
                slot.m_itemCount = count;
                // An amount of 5 appears as "× 5".
                slot.m_countFormat = "× {0}";
            });
            entry.m_claimParticles = Glitter.BurstOn(icon.SceneObject, new(Theme.Row72 / 2));
            // The formatter is added to the object of the text that it writes to.
            entry.m_time = time.Add<UiTimeFormatter>(formatter => formatter.m_valueA = time);
            entry.m_claimableState = claimable;
            entry.m_claimButton = claim.Add<UiButton>();
            entry.m_claimState = state;
            // Relies on Row having put a RowPart on this object; the entry colours it for premium
            // gifts.
            entry.m_row = row.Get<RowPart>()!;
            entry.m_loading = loading;
            entry.m_loaded = loaded;
        });
    }
}
