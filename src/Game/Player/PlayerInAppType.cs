namespace Velkora.Game.Player;

public enum PlayerInAppType { None_IAP, Predict_IAP, IAP, All }
