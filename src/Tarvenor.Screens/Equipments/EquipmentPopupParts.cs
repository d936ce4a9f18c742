/*
 * Builds the popups for inspecting, binding and salvaging gear and for locked slots. Each builder
 * calls Popup for the closed frame and the view, adds the content and stores the parts in the
 * view's fields. Inspector also creates the binding and salvage popups and keeps them in its view,
 * so its caller reaches them from there. Card provides the labelled gear description that the
 * inspector shows twice and the salvage popup once.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Builds the popups of the equipment tab.</summary>
static class EquipmentPopupParts
{
    const float FACE = 72, YIELD = 96;

    public static GuardianGearInspectorView Inspector(this SceneObject screen)
    {
        var view = screen.Popup<GuardianGearInspectorView>("Inspector", "base.title.GearInspector", out var panel);
        // The layout element of the panel itself, not of its content, so the view holds what
        // determines the size of the whole window.
        view.m_panelSize = panel.Panel.Get<LayoutElement>()!;
        // Popup makes its panel without a way to close it, so the inspector adds a cross. The
        // other popups have a close or cancel button at the foot instead.
        view.m_closeButton = panel.Cross().Get<UiButton>()!;
        var cards = panel.Content.Line(name: "Cards");
        // Two cards may differ in height. Aligned at the top, their labels stay on one line.
        cards.Get<HorizontalLayout>()!.ChildAlign = Align.UpperLeft;
        view.m_inspectedInfo = Card(cards, out view.m_statusLabel);
        view.m_comparedInfo = Card(cards, out var compared);
        // The label of the compared card is fixed here. That of the inspected card goes to the
        // view as m_statusLabel.
        compared.Value = UiTextTools.Localize("base.guardians.equipped");
        // Card puts the label and the description into one wrap. Hiding this parent therefore
        // hides the label too, which hiding m_comparedInfo would leave behind.
        view.m_comparedWrap = view.m_comparedInfo.Transform.Parent!.SceneObject;
        view.m_cannotEquipText = panel.Content.Text("", Theme.Body.In(Theme.Warning), Align.MiddleCenter, "Cannot equip");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        view.m_salvageButton = BuildingParts.Button(foot, "Salvage", ButtonKind.DarkBlue, "base.guardian_gear.salvage").Get<UiButton>()!;
        var equip = BuildingParts.Button(foot, "EquipButton", ButtonKind.Green, "base.guardians.equip");
        (view.m_equipButton, view.m_equipLabel) = (equip.Get<UiButton>()!, equip.Caption!);
        // The two overlays are added to the screen after the inspector's own root, as its siblings
        // and not inside its content. Closing that content does not deactivate them.
        view.m_bindOverlay = screen.Binding();
        view.m_salvageOverlay = screen.Salvage();
        return view;
    }

    public static UiGuardianGearSlotLockedOverlay LockedSlot(this SceneObject screen)
    {
        const float icon = 120, badge = 56;
        var view = screen.Popup<UiGuardianGearSlotLockedOverlay>("Locked slot", "base.title.LockedGearSlot", out var panel);
        // The line is as high as the slot icon, 120. The smaller badge and a description of up to
        // three lines share that height.
        var line = panel.Content.Line(24, name: "Slot").Sized(height: icon);
        view.m_slotIcon = line.GameIcon(icon, UiIcon.DataType.CraftingBookSlot);
        view.m_levelImage = line.Icon("guardiantype/badge_common", badge);
        // The level is a child of the badge and stretched over it, so the number stays in the
        // middle of the picture.
        view.m_level = view.m_levelImage.SceneObject.Text("", Theme.Heading, Align.MiddleCenter, "Level");
        view.m_level.SceneObject.Rect!.Stretch();
        view.m_description = line.Lines("", Theme.Body, most: 3, Align.MiddleLeft, "Description");
        view.m_description.SceneObject.Flexible();
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        view.m_closeButton = BuildingParts.Button(foot, "Close", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        view.m_levelUpButton = BuildingParts.Button(foot, "Level up", ButtonKind.LightBlue, "base.guardian_gear.level_up", Sign.Up).Get<UiButton>()!;
        panel.FlashesWhenMissed(view.m_closeButton, view.m_levelUpButton);
        return view;
    }

    static UiBindGearOverlay Binding(this SceneObject screen)
    {
        var view = screen.Popup<UiBindGearOverlay>("Binding", "base.title.BindGear", out var panel);
        var content = panel.Content;
        var question = content.Line(name: "Question").Sized(height: FACE);
        view.m_guardian = question.GameIcon(FACE);
        view.m_question = question.Lines("", Theme.Body, most: 2, Align.MiddleLeft);
        // The question takes the width that the guardian's picture leaves.
        view.m_question.SceneObject.Flexible();
        view.m_gearInfo = content.GearInfo();
        var price = content.Row(Theme.Row72, "Price").SceneObject;
        var icon = price.GameIcon(Theme.Row56);
        var name = price.Text("", Theme.Body, name: "Material");
        name.SceneObject.Flexible();
        // The slot component sits on the price row itself and uses the icon and name just built
        // there, so the row doubles as the item's display.
        view.m_price = price.Add<UiItemSlot>(slot => (slot.m_icon, slot.m_name) = (icon, name));
        // Added after the flexible name, so the amounts come last in the row.
        view.m_amounts = UiRelativeAmountText.Build(price, Theme.Value);
        var foot = content.Shares(Theme.FootButton, name: "Foot");
        view.m_closeButton = BuildingParts.Button(foot, "Close", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        view.m_buyButton = BuildingParts.Button(foot, "Buy", ButtonKind.LightBlue, "base.label.buy_more").Get<UiButton>()!;
        view.m_equipButton = BuildingParts.Button(foot, "Bind", ButtonKind.Green, "base.guardian_gear.bind").Get<UiButton>()!;
        panel.FlashesWhenMissed(view.m_closeButton, view.m_buyButton, view.m_equipButton);
        return view;
    }

    static UiSalvageGearOverlay Salvage(this SceneObject screen)
    {
        var view = screen.Popup<UiSalvageGearOverlay>("Salvaging", "base.title.SalvageGear", out var panel);
        // The same card as in the inspector, but placed straight into the content, as there is
        // nothing to compare.
        view.m_gearInfo = Card(panel.Content, out view.m_statusLabel);
        panel.Content.Section(UiTextTools.Localize("base.guardian_gear.salvage_yield"));
        view.m_yield = panel.Content.RewardList(YIELD);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        view.m_cancelButton = BuildingParts.Button(foot, "Keep", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        view.m_salvageButton = BuildingParts.Button(foot, "Salvage", ButtonKind.Red, "base.guardian_gear.salvage").Get<UiButton>()!;
        panel.FlashesWhenMissed(view.m_cancelButton, view.m_salvageButton);
        return view;
    }

    /// <summary>A card with its label above.</summary>
    static GearInfoComponent Card(SceneObject line, out Text label)
    {
        // The description has to stay a direct child of the wrap, because Inspector finds the wrap
        // as its parent.
        var wrap = line.Column(Theme.Tight, name: "Wrap").Share();
        label = wrap.Text("", Theme.Label, name: "Status");
        return wrap.GearInfo();
    }

    /// <summary>A closed popup. Its view stays enabled, because it has to receive the signal that opens it.</summary>
    public static T Popup<T>(this SceneObject screen, string name, string titleKey, out PanelPart panel) where T : GearPopup, new()
    {
        // The view goes on this root, which stays active. Only the content below it is switched
        // off.
        var root = screen.Box(name);
        panel = root.QuestionPanel(UiTextTools.Localize(titleKey), closable: false);
        // The parent of the panel is what opens and closes. It must be an object below the root:
        // if it were the root itself, switching it off would disable the view as well, and the
        // opening signal would be missed.
        var content = panel.Panel.Transform.Parent!.SceneObject;
        content.SetActive(false);
        // The scale is given as one, so the animation does not depend on the scale that the panel
        // has at the time.
        var animation = panel.Panel.Add<SimpleOpenCloseAnimation>(a => (a.m_useInitialScale, a.m_initialScale) = (true, Vector3.One));
        return root.Add<T>(view => (view.m_content, view.m_openCloseAnimation) = (content, animation));
    }
}
