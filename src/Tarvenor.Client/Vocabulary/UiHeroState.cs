namespace Tarvenor.Vocabulary;

/// Whether the hero can be sent out.
public enum UiHeroState
{
    Available = 0,
    OnAMarch = 1,
}
