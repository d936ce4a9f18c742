namespace Tarvenor.Ui.Framework;

/// <summary>Another player's relation to the local player.</summary>
public enum Relation
{
    Neutral,
    Own,
    Ally,
    Hostile,
}
