using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Boxes;

/// Builds the message box and who shows it.
static class MessageBoxes
{
    const float PICTURE = 120;
    const int MOST_LINES = 12;

    public static UiMessageBoxManager MessageBoxManager(this SceneObject parent)
    {
        var layer = parent.Box("Message boxes");
        var box = layer.Box("Message box");
        var panel = box.QuestionPanel("");
        var body = panel.Content.Line(24, align: Align.UpperLeft, name: "Body");
        var picture = body.Icon("symbol/warning", PICTURE);
        var description = body.Lines("", Theme.Body, MOST_LINES, name: "Description");
        description.SceneObject.Flexible();
        panel.Content.Box("Gap").Sized(height: Theme.Gap);
        var close = panel.Head.Tool(Sign.Close);

        // the way out stands first, what is wanted last
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        ButtonPart c = Answer(foot, "Option C"), b = Answer(foot, "Option B"), a = Answer(foot, "Option A"), ok = Answer(foot, "OK");
        var animator = box.OpensAndCloses<UiOpenCloseAnimator>();
        var messageBox = box.Add<UiMessageBox>(m =>
        {
            (m.m_animator, m.m_headline, m.m_description, m.m_picture) = (animator, panel.Title, description, picture);
            (m.m_btOptionA, m.m_btOptionB, m.m_btOptionC, m.m_btOk, m.m_btClose) = (a, b, c, ok, (Button)close.Control);
        });
        box.SetActive(false);
        return layer.Add<UiMessageBoxManager>(m => m.m_messageBox = messageBox);
    }

    static ButtonPart Answer(SceneObject foot, string name)
    {
        var answer = foot.Button(ButtonKind.Green, name, height: Theme.FootButton);
        answer.SceneObject.Share();
        return answer;
    }
}
