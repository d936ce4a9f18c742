namespace Tarvenor.Vocabulary;

/// <summary>Whether the hero can be sent out.</summary>
public enum UiHeroState
{
    Available = 0,
    OnAMarch = 1,
}
