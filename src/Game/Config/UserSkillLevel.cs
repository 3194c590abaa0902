namespace Velkora.Game.Config;

/// <summary>How well a player plays, from poor to excellent.</summary>
public enum UserSkillLevel { A_Kem = 1, B_TrungBinh, C_Kha, D_Gioi, E_XuatSac }
