namespace Tarvenor.Ui.Framework;

/// How somebody stands to the player.
public enum Relation
{
    Neutral,
    Own,
    Ally,
    Hostile,
}
