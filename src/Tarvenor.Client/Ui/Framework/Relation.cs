namespace Tarvenor.Ui.Framework;

/// Another player's relation to the local player.
public enum Relation
{
    Neutral,
    Own,
    Ally,
    Hostile,
}
