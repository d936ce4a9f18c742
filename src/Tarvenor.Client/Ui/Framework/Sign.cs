namespace Tarvenor.Ui.Framework;

/// <summary>Single-colour symbols for buttons and fields. Their outlines are in content/signs.txt under the same names.</summary>
public enum Sign
{
    Alliance, Ankh, Back, Bolt, Bow, Brick, Chat, Check, Chest, Clock, Close, Crown, Dot, Down, Edit, Eye, Fight, Filter, Flag,
    Flame, Food, Gem, Gift, Gold, Hammer, Heart, House, Info, Lock, Lotus, Mail, Menu, Minus, More, Next, Pause, Pin, Play,
    Player, Plus, Refresh, Scroll, Search, Settings, Share, Shield, Skull, Sort, Spear, Speedup, Star, StarEmpty, Steady, Sword,
    Temple, Tome, Trophy, Up, Wall, Warning, Wheel,
}
