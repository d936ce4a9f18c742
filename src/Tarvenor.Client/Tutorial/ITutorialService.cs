namespace Tarvenor.Tutorial;

/// Tells the server how far the player is with the tutorial.
public interface ITutorialService
{
    void StepFinished(string stepId);
    void BlockTriggered(string blockId);
}
