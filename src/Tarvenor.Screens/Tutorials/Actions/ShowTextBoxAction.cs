using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Shows a text box without the speaker. Parameter 0 is "top" or "bottom", parameter 1 the end of the text key, and parameter
/// 2 the distance from that edge.</summary>
public sealed class ShowTextBoxAction : ITutorialAction
{
    const string TOP = "top";
    /// <summary>Distances are in units of a screen with a height of 1440. Those from the bottom are measured from above the bottom bar.</summary>
    const float SCREEN_HEIGHT = 1440, ABOVE_BOTTOM = 300;

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        view.m_tutorialText.Value = UiTextTools.Localize($"base.tutorial.{action.Text(1)}");
        view.m_tutorialTextBox.SceneObject.SetActive(true);
        int offset = action.NumberOrZero(2);
        float y = action.Text(0) == TOP ? SCREEN_HEIGHT - offset : offset + ABOVE_BOTTOM;
        view.m_tutorialTextBox.AnchoredPosition = view.m_tutorialTextBox.AnchoredPosition with { Y = y / SCREEN_HEIGHT * Canvas.WorldHeight };
    }
}
