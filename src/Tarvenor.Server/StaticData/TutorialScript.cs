using System.Globalization;

namespace Tarvenor.Server.StaticData;

/// <summary>The phrases of which tutorial blocks are composed. `docs/tutorial.md` explains the actions.</summary>
static class TutorialScript
{
    /// <summary>The distance of a text from the upper or lower edge, at which it covers neither the bars nor the arrow's target.</summary>
    const string FAR = "300";

    /// <summary>The side from which the arrow points, in degrees.</summary>
    public const int ABOVE = 0, RIGHT = 90, BELOW = 180, LEFT = 270;

    public static Resp.TutorialAction Do(string action, params string[] parameters) => new() { action = action, @params = [.. parameters] };

    public static Resp.TutorialStep Step(string id, Resp.TutorialAction userAction, params Resp.TutorialAction[] systemActions) =>
        new() { id = $"TUTO_STEP_{id}", userAction = userAction, systemActions = [.. systemActions] };

    /// <summary>Shows a text of the speaker until the player clicks anywhere.
    /// The recommended mission is hidden, because its reward could not be claimed.</summary>
    public static Resp.TutorialStep Say(string id, string text, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Do("SystemHideRecommendedMissionBar"), Do("SystemBlockAllInput"), Speak(text)]);

    /// <summary>Points the arrow at an element that the speaker explains.
    /// A click anywhere continues, and a click on the element also has its usual effect.</summary>
    public static Resp.TutorialStep Show(string id, string text, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserClickAnywhere"), [.. systemActions, Speak(text), .. Point("Button", button, angle, maySkip: true)]);

    /// <summary>As `Show`, for an optional action: the first click completes the step wherever it is.</summary>
    public static Resp.TutorialStep Suggest(string id, string text, string button, int angle) =>
        Step(id, Do("UserClickAnywhere"), Speak(text), Point("Button", button, angle, maySkip: true)[0]);

    /// <summary>Points the arrow at a button and blocks all clicks that do something else.</summary>
    public static Resp.TutorialStep Click(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle)]);

    /// <summary>As `Click`, but skips the rest of the block if the element does not exist because the player has already done this.</summary>
    public static Resp.TutorialStep ClickIfThere(string id, string button, int angle, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserSelectButton", button), [.. systemActions, .. Point("Button", button, angle, maySkip: true)]);

    public static Resp.TutorialAction[] Point(string kind, string element, int angle, bool maySkip = false)
    {
        string[] parameters = [element, angle.ToString(CultureInfo.InvariantCulture), "", "", maySkip ? "true" : "false"];
        return [Do($"SystemHighlight{kind}", parameters), Do($"SystemBlockAllInputExcept{kind}", parameters)];
    }

    /// <summary>Turns the city until the building slot is in front.</summary>
    public static Resp.TutorialAction[] PointAtPlace(string slot)
    {
        string[] parameters = [slot, "0", "0", "", "true"];
        return [Do("SystemHighlightBuildingSlot", parameters), Do("SystemBlockAllInputExceptBuildingSlot", parameters)];
    }

    public static Resp.TutorialAction Speak(string text) => Do("SystemShowCharacterDialog", "", text);
    /// <summary>Shows the text in the place of the recommended mission, which would ask for something else.</summary>
    public static Resp.TutorialAction[] Above(string text) => [Do("SystemHideRecommendedMissionBar"), Do("SystemShowTextDialog", "top", text, FAR)];
}
