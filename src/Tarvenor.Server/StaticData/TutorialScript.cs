using System.Globalization;

namespace Tarvenor.Server.StaticData;

/// The phrases of which tutorial blocks are composed. `docs/tutorial.md` explains the actions.
static class TutorialScript
{
    /// The distance of a text from the upper or lower edge, at which it covers neither the bars nor the arrow's target.
    const string FAR = "300";

    /// The side from which the arrow points, in degrees.
    public const int ABOVE = 0, RIGHT = 90, BELOW = 180, LEFT = 270;

    public static Resp.TutorialAction Do(string action, params string[] parameters) => new() { action = action, @params = [.. parameters] };

    public static Resp.TutorialStep Step(string id, Resp.TutorialAction userAction, params Resp.TutorialAction[] systemActions) =>
        new() { id = $"TUTO_STEP_{id}", userAction = userAction, systemActions = [.. systemActions] };

    /// Shows a text of the speaker until the player clicks anywhere.
    public static Resp.TutorialStep Say(string id, string text, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Do("SystemBlockAllInput"), Speak(text)]);

    /// Points the arrow at an element that the speaker explains. A click anywhere continues, and a click on the element also has its usual effect.
    public static Resp.TutorialStep Show(string id, string text, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Speak(text), .. Point("Button", button, angle, maySkip: true)]);

    /// As `Show`, for an optional action: the first click completes the step wherever it is.
    public static Resp.TutorialStep Suggest(string id, string text, string button, int angle) =>
        Step(id, Do("UserClickAnywhere"), Speak(text), Point("Button", button, angle, maySkip: true)[0]);

    /// Points the arrow at a button and blocks all clicks that do something else.
    public static Resp.TutorialStep Click(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle)]);

    /// As `Click`, but skips the rest of the block if the element does not exist because the player has already done this.
    public static Resp.TutorialStep ClickIfThere(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle, maySkip: true)]);

    public static Resp.TutorialAction[] Point(string kind, string element, int angle, bool maySkip = false)
    {
        string[] parameters = [element, angle.ToString(CultureInfo.InvariantCulture), "", "", maySkip ? "true" : "false"];
        return [Do($"SystemHighlight{kind}", parameters), Do($"SystemBlockAllInputExcept{kind}", parameters)];
    }

    /// Turns the city until the building slot is in front.
    public static Resp.TutorialAction[] PointAtPlace(string slot)
    {
        string[] parameters = [slot, "0", "0", "", "true"];
        return [Do("SystemHighlightBuildingSlot", parameters), Do("SystemBlockAllInputExceptBuildingSlot", parameters)];
    }

    public static Resp.TutorialAction Speak(string text) => Do("SystemShowCharacterDialog", "", text);
    /// Shows the text in the place of the recommended mission, which would ask for something else.
    public static Resp.TutorialAction[] Above(string text) => [Do("SystemHideRecommendedMissionBar"), Do("SystemShowTextDialog", "top", text, FAR)];
}
