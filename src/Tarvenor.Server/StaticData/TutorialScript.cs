using System.Globalization;

namespace Tarvenor.Server.StaticData;

/// The phrases in which the tutorial is written. `docs/tutorial.md` explains the actions.
static class TutorialScript
{
    /// A distance from the upper or lower edge at which the text hides neither the bars nor what the arrow points at.
    const string FAR = "300";

    /// From where the arrow comes.
    public const int ABOVE = 0, RIGHT = 90, BELOW = 180, LEFT = 270;

    public static Resp.TutorialAction Do(string action, params string[] parameters) => new() { action = action, @params = [.. parameters] };

    public static Resp.TutorialStep Step(string id, Resp.TutorialAction userAction, params Resp.TutorialAction[] systemActions) =>
        new() { id = $"TUTO_STEP_{id}", userAction = userAction, systemActions = [.. systemActions] };

    /// The speaker says something, until the player taps anywhere.
    public static Resp.TutorialStep Say(string id, string text, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Do("SystemBlockAllInput"), Speak(text)]);

    /// The arrow points at what the speaker explains. A tap anywhere leads on, and one on the button itself also does what it always does.
    public static Resp.TutorialStep Show(string id, string text, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Speak(text), .. Point("Button", button, angle, maySkip: true)]);

    /// The same where the player has a choice: his first tap counts wherever it is.
    public static Resp.TutorialStep Suggest(string id, string text, string button, int angle) =>
        Step(id, Do("UserClickAnywhere"), Speak(text), Point("Button", button, angle, maySkip: true)[0]);

    /// The arrow points at a button, and nothing else can be clicked.
    public static Resp.TutorialStep Click(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle)]);

    /// What the arrow points at is gone if the player has done it already. Then the rest of the block has no use.
    public static Resp.TutorialStep ClickIfThere(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle, maySkip: true)]);

    public static Resp.TutorialAction[] Point(string kind, string element, int angle, bool maySkip = false)
    {
        string[] parameters = [element, angle.ToString(CultureInfo.InvariantCulture), "", "", maySkip ? "true" : "false"];
        return [Do($"SystemHighlight{kind}", parameters), Do($"SystemBlockAllInputExcept{kind}", parameters)];
    }

    /// The city turns until the place is in front.
    public static Resp.TutorialAction[] PointAtPlace(string slot)
    {
        string[] parameters = [slot, "0", "0", "", "true"];
        return [Do("SystemHighlightBuildingSlot", parameters), Do("SystemBlockAllInputExceptBuildingSlot", parameters)];
    }

    public static Resp.TutorialAction Speak(string text) => Do("SystemShowCharacterDialog", "", text);
    /// Takes the place of the recommended mission, which would ask for something else.
    public static Resp.TutorialAction[] Above(string text) => [Do("SystemHideRecommendedMissionBar"), Do("SystemShowTextDialog", "top", text, FAR)];
}
