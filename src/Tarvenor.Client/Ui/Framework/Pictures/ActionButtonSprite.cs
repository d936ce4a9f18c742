namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>The sprites of a bottom bar button. The default value stands for no button.</summary>
public readonly record struct ActionButtonSprite(Sprite? m_default, Sprite? m_pressed, CounterStyle m_counterStyle);
