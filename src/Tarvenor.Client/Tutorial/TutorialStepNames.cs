namespace Tarvenor.Tutorial;

/// <summary>Steps at which the client enters or leaves a block, or that it may leave out or put off.</summary>
public static class TutorialStepNames
{
    public const string
        GEAR_CLAIM_WELCOME = "TUTO_STEP_CLAIM_WELCOME",
        CRAFTING_WELCOME = "TUTO_STEP_CRAFTING_WELCOME",
        HUNT_SELECT_GUARDIAN = "TUTO_STEP_HUNT_SELECT_GUARDIAN",
        HUNT_GOTO_HUNT = "TUTO_STEP_HUNT_GOTO_HUNT",
        HUNT_WATCH = "TUTO_STEP_HUNT_WATCH",
        ASK_NAME = "TUTO_STEP_ASK_NAME";
}
