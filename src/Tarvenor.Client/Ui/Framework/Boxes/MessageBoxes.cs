/*
 * Builds the one message box and its manager in code. MessageBoxManager lays out a layer with a
 * dimmer and the box, fills the panel with picture, text and foot, and wires these parts into
 * UiMessageBox. Which buttons show, and with what captions, is settled later by MessageBoxButtons.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Builds the message box and its manager.</summary>
public static class MessageBoxes
{
    const float PICTURE = 120;
    const int MOST_LINES = 12;

    public static UiMessageBoxManager MessageBoxManager(this SceneObject parent)
    {
        var layer = parent.Box("Message boxes");
        // Created before the box, so it lies beneath it; it starts switched off and goes to the
        // manager as its click catcher.
        var behindOthers = layer.Box("Behind other boxes");
        behindOthers.Plate(Looks.Dimmer, stopsPointer: true);
        behindOthers.SetActive(false);
        var box = layer.Box("Message box");
        // Title and cross are left out here: the title is handed on as m_headline, and the cross
        // is added below, so that it can be shown for one box type only.
        var (animator, beside, panel) = BoxFrame.Build(box, "", closable: false);
        var body = panel.Content.Line(24, align: Align.UpperLeft, name: "Body");
        var picture = body.Icon("symbol/warning", PICTURE);
        var description = body.Lines("", Theme.Body, MOST_LINES, name: "Description");
        description.SceneObject.Flexible();
        panel.Content.Box("Gap").Sized(height: Theme.Gap);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");

        var messageBox = box.Add<UiMessageBox>(m =>
        {
            m.m_animator = animator;
            m.m_clickCatcher = beside;
            m.m_headline = panel.Title;
            m.m_description = description;
            m.m_picture = picture;
            // the way out stands first, what is wanted last
            m.m_btOptionC = Answer(foot, "Option C");
            // C, B and A get the places 0, 1 and 2 in the foot, which MessageBoxButtons counts on
            // when it moves A.
            m.m_btOptionB = Answer(foot, "Option B");
            m.m_btOptionA = Answer(foot, "Option A");
            m.m_btOk = Answer(foot, "OK");
            m.m_btOk.Get<Button>()!.IsDefault = true;
            m.m_btInstant = InstantAnswer(foot);
            m.m_btClose = panel.Cross();
            m.m_extraContentHeader = body;
            m.m_foot = foot;
            m.m_flashAnimatorsWhenTabbed = [m.m_btOptionA.Get<Animator>()!, m.m_btOptionB.Get<Animator>()!, m.m_btInstant.Get<Animator>()!];
        });
        // Hidden only after the parts are wired, so the box waits complete but unseen.
        box.SetActive(false);
        return layer.Add<UiMessageBoxManager>(m =>
        {
            m.m_messageBox = messageBox;
            m.m_clickCatcher = behindOthers;
        });
    }

    /// <summary>
    /// The name doubles as the caption, and green as the kind, until MessageBoxButtons sets the
    /// real ones.
    /// </summary>
    static ButtonPart Answer(SceneObject foot, string name)
    {
        var answer = foot.Button(ButtonKind.Green, name, height: Theme.FootButton);
        answer.SceneObject.Share();
        answer.SceneObject.CanFlash();
        answer.Add<UiButton>();
        return answer;
    }

    /// <summary>The price stands below the caption.</summary>
    static UiInstantButton InstantAnswer(SceneObject foot)
    {
        // The empty price is filled by SetCost when a paid option is shown.
        var answer = foot.Button(ButtonKind.Instant, "Instant", price: "", height: Theme.PriceButton, glyph: "resource/m_ankh");
        answer.SceneObject.Share();
        answer.SceneObject.CanFlash();
        var button = answer.Add<UiButton>();
        return answer.Add<UiInstantButton>(b =>
        {
            b.m_button = button;
            b.m_look = answer;
        });
    }
}
