namespace Tarvenor.Ui.Framework.Pictures;

/// How a button of the bottom bar looks. An empty one belongs to no button.
public readonly record struct ActionButtonSprite(Sprite? m_default, Sprite? m_pressed, CounterStyle m_counterStyle);
