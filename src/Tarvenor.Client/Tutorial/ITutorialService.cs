namespace Tarvenor.Tutorial;

/// <summary>Tells the server how far the player is with the tutorial.</summary>
public interface ITutorialService
{
    void StepFinished(string stepId);
    void BlockTriggered(string blockId);
}
