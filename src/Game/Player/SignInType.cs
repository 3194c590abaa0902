namespace Velkora.Game.Player;

public enum SignInType { None, Facebook, Google, Apple, QuickPlay, GooglePlayGame }
