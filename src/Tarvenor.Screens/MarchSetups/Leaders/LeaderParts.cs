/*
 * Builds the guardian bar in code and fills in the fields of its views. Bar lays out a heading, a
 * box for the list of guardians and a column for the chosen one, of which the view later shows one
 * or the other. List makes a window that scrolls sideways and a card that it hands over as the
 * list's entry. Chosen makes the portrait, name, level, deselect button and skills.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.MarchSetups.Stats;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.MarchSetups.Leaders;

/// <summary>Builds the choice of the guardian who leads the march.</summary>
static class LeaderParts
{
    /// <summary>How far signs stand out of a card's corners.</summary>
    const float BEYOND = 8;

    static readonly Vector2 s_card = new(120, 128);

    public static UiMarchSetupGuardianBar Bar(SceneObject column)
    {
        // The views stay enabled while the bar is hidden, because they show it again.
        var block = column.Column(name: "Guardian bar");
        var bar = block.Column(name: "Guardian");
        bar.Section(UiTextTools.Localize("base.label.guardian"));
        var view = block.Add<UiMarchSetupGuardianBar>();
        view.m_guardianBar = bar;
        // Leaves room for the signs above and below a card: 128 + 2 * 8 = 144.
        view.m_choice = bar.Box("Choice").Sized(height: s_card.Y + 2 * BEYOND);
        view.m_guardianList = List(view.m_choice);
        view.m_selectedGuardian = bar.Column(Theme.Tight, name: "Leader");
        Chosen(view.m_selectedGuardian, view);
        return view;
    }

    static UiMarchSetupGuardianList List(SceneObject room)
    {
        var window = room.Box("Window");
        // The window reaches past the room at either side, and the line's padding moves the cards
        // back in by as much, so that the mask does not cut off their signs.
        window.Rect!.Stretch(-BEYOND, 0, -BEYOND, 0);
        window.Add<RectMask>();
        window.Add<EmptyGraphic>();
        var line = window.Line(padding: new(BEYOND, BEYOND, BEYOND, BEYOND), name: "Guardians");
        line.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero);
        // The fitter leaves the height alone, since the anchors set above already stretch the line
        // to the window's height.
        line.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var scroll = window.Add<ScrollView>(s =>
        {
            s.Content = line.Rect;
            s.Horizontal = true;
            s.Vertical = false;
        });
        var nobody = room.Box("Nobody");
        nobody.Text(UiTextTools.Localize("base.setuparmy.no_guardians"), Theme.Quiet, Align.MiddleCenter).SceneObject.Rect!.Stretch();

        var card = line.GuardianCard(s_card, out _);
        card.Get<Plate>()!.PointerTarget = true;
        card.Add<Button>();
        var entry = card.Add<UiMarchSetupGuardianEntry>(e => (e.m_guardian, e.m_button) = (card, card.Add<UiButton>()));
        return line.Add<UiMarchSetupGuardianList>(l =>
        {
            l.m_entry = entry;
            l.m_scrollRect = scroll;
            l.m_noGuardiansHint = nobody;
            l.m_selectGuardianHintAnimator = line.Pulse();
        });
    }

    static void Chosen(SceneObject column, UiMarchSetupGuardianBar view)
    {
        var row = column.Row(Theme.Row88, "Chosen").SceneObject;
        view.m_selectedGuardianCard = row.Box("Portrait").Sized(Theme.Row72, Theme.Row72).GuardianPortrait(new(Theme.Row72));
        (view.m_name, view.m_level) = row.Pair("", "");
        // Lets the texts take the spare width, which moves the deselect button to the end of the
        // row.
        view.m_name.Transform.Parent!.SceneObject.Flexible();
        view.m_deselectButton = row.Tool(Sign.Close).Add<UiButton>();
        view.m_skillList = column.BattleSkills();
        // The view sets the height of the list's parent to fit the number of skills.
        view.m_skillWindow = view.m_skillList.Transform.Parent!.SceneObject;
    }
}
